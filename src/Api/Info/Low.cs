namespace K7.Api.Info.Low;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>
    /// The answer to api/info/low, which gives what seldom changes: the rules of card growth, some master tables, a few limits.
    /// </summary>
    public sealed class Main
    {
        public int low_revision; // the client sends it back with every request
        public Card.CardObject? card;
        public Story.StoryObject? story;
        public Performance.PerformanceObject? performance;
        public Master.MasterObject? master;
        public User.UserObject? user;
    }

    public static class Card
    {
        /// <summary>
        /// The rules of card growth. The maps go by the card's rarity unless a comment says otherwise; a missing key counts as 0.
        /// Strings hold decimal numbers.
        /// </summary>
        public sealed class CardObject
        {
            public Param.ParamObject? param;
            public Bloom.BloomObject? bloom;
            public EvolutionUltimate.EvolutionUltimateObject? evolution_ultimate;
            public Specialtraining.SpecialtrainingObject? specialtraining;
            public Selftraining.SelftrainingObject? selftraining;
            public Sales.SalesObject? sales;
        }

        public static class Param
        {
            /// <summary>Levels, intimacy and parameters.</summary>
            public sealed class ParamObject
            {
                public Dictionary<int, int>? level_max; // highest level before blooming and ultimate evolution
                public Dictionary<int, int>? intimacy_max;
                public Dictionary<int, int[]>? backstage_episode_intimacy; // unused
                public LevelupExp.LevelupExpObject? levelup_exp;
                public Dictionary<int, int>? levelup_param_add; // points a level adds to the three parameters in all
                public Dictionary<int, int>? ultimate_levelup_param_add; // the same above level_max
            }

            public static class LevelupExp
            {
                /// <summary>The experience curve: level n costs basic_val + n × level_coefficient.</summary>
                public sealed class LevelupExpObject
                {
                    public Dictionary<int, int>? basic_val;
                    public Dictionary<int, int>? level_coefficient;
                }
            }
        }

        public static class Bloom
        {
            /// <summary>What blooming costs and brings.</summary>
            public sealed class BloomObject
            {
                public Dictionary<int, int>? add_level; // levels added in all, by bloom stage
                public Dictionary<int, Dictionary<int, int>>? consume_coin; // coins by rarity and the stage reached
            }
        }

        public static class EvolutionUltimate
        {
            /// <summary>What the ultimate evolution costs and brings.</summary>
            public sealed class EvolutionUltimateObject
            {
                public Dictionary<int, int>? add_level; // levels added
                public Dictionary<int, int>? consume_coin;
            }
        }

        public static class Specialtraining
        {
            /// <summary>What special training costs and brings.</summary>
            public sealed class SpecialtrainingObject
            {
                public Dictionary<int, int>? add_parameter; // points each step adds to each parameter
                public Dictionary<int, Dictionary<int, int>>? consume_coin; // coins by rarity and step, 1 to 3
            }
        }

        public static class Selftraining
        {
            /// <summary>What feeding cards to a card costs and brings.</summary>
            public sealed class SelftrainingObject
            {
                public CoinCoefficient.CoinCoefficientObject? coin_coefficient;
                public Exp.ExpObject? exp;
                public SkillExp.SkillExpObject? skill_exp;
            }

            public static class Exp
            {
                /// <summary>The experience that material cards give. The maps go by the material's rarity.</summary>
                public sealed class ExpObject
                {
                    public string? attr_bonus; // multiplier when the material has the card's own attribute
                    public ResultBonus.ResultBonusObject? result_bonus;
                    public Dictionary<int, int>? basic_val; // experience a material gives
                    // share of its own experience that a levelled material gives, when that is more
                    public Dictionary<int, string>? carry_exp_coefficient;
                    public Dictionary<int, int>? exclusive; // experience a card of character type ExpOthers gives
                }

                public static class ResultBonus
                {
                    /// <summary>Multipliers of the experience gained.</summary>
                    public sealed class ResultBonusObject
                    {
                        public string? normal;
                        public string? great;
                    }
                }
            }

            public static class CoinCoefficient
            {
                /// <summary>The coins it costs. The maps go by the material's rarity.</summary>
                public sealed class CoinCoefficientObject
                {
                    public string? coefficient; // coins per point of experience given
                    public Dictionary<int, int>? card; // coins per level of the card, for each ordinary material
                    public Dictionary<int, int>? exclusive; // and for each of type ExpOthers or SkillOthers
                }
            }

            public static class SkillExp
            {
                /// <summary>The skill experience that material cards give. The maps go by the material's rarity.</summary>
                public sealed class SkillExpObject
                {
                    public ResultBonus.ResultBonusObject? result_bonus;
                    public Dictionary<int, int>? rarity_coefficient; // weight of an ordinary material
                    public Dictionary<int, int>? exclusive; // weight of a card of character type SkillOthers
                }

                public static class ResultBonus
                {
                    /// <summary>Multipliers of the skill experience gained.</summary>
                    public sealed class ResultBonusObject
                    {
                        public string? normal;
                        public string? great;
                    }
                }
            }
        }

        public static class Sales
        {
            /// <summary>What a card sells for: basic_val + level × level_coefficient coins.</summary>
            public sealed class SalesObject
            {
                public Dictionary<int, int>? basic_val;
                public Dictionary<int, int>? level_coefficient;
                public Dictionary<int, int>? exclusive; // price of a card of character type SellOthers, whatever its level
            }
        }
    }

    public static class Story
    {
        /// <summary>Where the parts of the main story end.</summary>
        public sealed class StoryObject
        {
            public Last.LastObject[]? last;
        }

        public static class Last
        {
            /// <summary>The last episode of one part.</summary>
            public sealed class LastObject
            {
                public int act_id;
                public int section_id; // part that ends there
                public int episode_id;
            }
        }
    }

    public static class Performance
    {
        /// <summary>What the guest list of a performance shows.</summary>
        public sealed class PerformanceObject
        {
            public int add_training_card_appear; // shown beside a camp event's own member in the list of guests
        }
    }

    public static class User
    {
        /// <summary>How many cards a player can hold at most.</summary>
        public sealed class UserObject
        {
            public int card_max_extension; // room for cards that can be bought in all
            public int card_storage_count_max; // room in the card storage
        }
    }

    public static class Master
    {
        /// <summary>Tables that seldom change. One that is null leaves the client's table as it was.</summary>
        public sealed class MasterObject
        {
            public MProductObject[]? m_product;
            public MCharaObject[]? m_chara;
            public MCharaProfileObject[]? m_chara_profile;
            public MSkillLinkObject[]? m_skill_link;
            public MIllustAlbumObject[]? m_illust_album;
            public MWorkspotObject[]? m_workspot;
            public MItemObject[]? m_item;
            public MTitleObject[]? m_title;
            public MMusicObject[]? m_music;
            public MTaskRookieObject[]? m_task_rookie;
            public MPlayerRankObject[]? m_player_rank;
            public MStoryActObject[]? m_story_act;
            public MStoryEpisodeObject[]? m_story_episode;
            public MEtudeEmotionObject[]? m_etude_emotion;
            public MVoiceObject[]? m_voice;
            public MVoicePackageObject[]? m_voice_package;
            public MEmergencyFlagObject? m_emergency_flag;
            // store products of the sets; not copied to the client's master record
            public Shopset.List.Response.Products.LowProductsObject[]? m_product_set;
        }
    }
}
