using K7.Api.Info.Low;

namespace K7.Server.World;

using MypageReply = Api.Mypage.Mypage.Response;

/// <summary>
/// What the server decides by beside the master tables, and no client gets to see. It lies in the content folder as
/// <c>server/rules.dat</c>. Rows that name things by id take 0 for "any"; of several rows that fit, the first counts.
/// </summary>
public sealed class WorldRules
{
    /// <summary>Costs and gains of card growth. The client calculates with the same numbers.</summary>
    public Response.Card.CardObject? card;

    public int great_success_rate = 10; // chance in percent that a level up succeeds greatly
    public int card_max_extension = 500; // how many cards a player can make room for
    public int card_storage_count_max = 100; // how many more fit into the card storage
    public int add_training_card_appear; // shown beside a camp event's own member in the list of guests

    public NewPlayer? new_player;
    public Neighbour[]? neighbours; // the other players, whom the server plays itself
    public string[]? banned_words; // no name or text may contain one, in whatever case

    public MypageReply.MLoginbonus.MLoginbonusObject[]? loginbonus; // the calendar, which begins anew after its last day
    public MypageReply.MLoginbonusRookie.MLoginbonusRookieObject[]? loginbonus_rookie; // the first days, in its place
    public MypageReply.MLoginbonusJust.MLoginbonusJustObject[]? loginbonus_just;
    public MypageReply.MLoginbonusLimited.MLoginbonusLimitedObject[]? loginbonus_limited;
    public MypageReply.Offerwall_leave.Offerwall_leaveObject[]? videos; // max_cnt and item_data of the five places

    public int[]? monthly_sets; // the sets whose limit begins anew each month
    public int video_sp = 1; // SP that a video at place 4 brings

    public Api.Shopset.List.Response.Products.ProductsObject[]? shop_sets; // enable and left are worked out for each player
    public ProductBonus[]? product_bonuses;
    public Dictionary<int, int>? diamond_use_texts; // text (shop) of the history's line, by DiamondUse

    public RankReward[]? rank_rewards;
    public ItemEventInfoRootObject? rookie_all_reward; // for all nine rookie missions
    public TitleRule[]? titles;
    public StoryReward[]? story_rewards;
    public LessonRule[]? lessons;
    public ScoutRule[]? scouts;
    public EventRules events = new();
    public ActRules acts = new();
    public EtudeRules etudes = new();

    public int work_seconds = 10; // how long a job takes at least; faster ones are refused
    public WorkRule[]? works = [new()];
}

/// <summary>What a job at a spot can bring.</summary>
public sealed class WorkRule
{
    public int workarea_id; // 0: any
    public int workspot_id; // 0: any
    public int coin_max = 3000; // what a perfect game collects
    public int item_max = 10;
    public ItemEventInfoRootObject? first_clear; // for the first job there
}

/// <summary>What a player has after registration.</summary>
public sealed class NewPlayer
{
    /// <summary>The cards, the leader first. The first five stand in the decks, the first two go to work.</summary>
    public int[]? cards;

    public ItemEventInfoRootObject? gifts; // everything else: diamonds, coins, items, titles, music, voices
    public ItemEventInfoRootObject? presents; // wait in the box
    public ItemEventInfoRootObject? tutorial_gifts; // sent to the present box at the end of the tutorial
    public int title_id; // the title worn
    public int card_max = 100; // room for cards
}

/// <summary>A player whom the server plays: friend, applicant, guest and rival.</summary>
public sealed class Neighbour
{
    public uint player_id; // key, ascending; below 10000, where no real player's begins
    public uint public_id; // nine digits at most
    public string? player_name;
    public string? self_introduction;
    public int title_id;
    public int? title_id2;
    public int player_rank;
    public int[]? favorite_cards; // up to six card ids, the leader first
    public int[]? performance_cards; // three card ids: comedy, action, serious
    public int card_level = 1; // of all these cards, as far as each can go
    public int star_level = 1; // of their lead skills, likewise
    public int specialtraining;
    public int ultimate_flag; // 1 when the leader has had the ultimate evolution
    public int[]? titles; // all that are held
    public int days_away; // for one who has stopped coming
    public int full_flag; // 1 for one who has no room for another friend
}

/// <summary>What the first purchases of a diamond pack bring besides.</summary>
public sealed class ProductBonus
{
    public int product_id;
    public ItemEventInfoRootObject? reward;
}

/// <summary>The reward for reaching a player rank.</summary>
public sealed class RankReward
{
    public int player_rank; // 0: any
    public ItemEventInfoRootObject? reward;
}

/// <summary>How a title is earned.</summary>
public sealed class TitleRule
{
    public int title_id;
    public int deed; // Deed
    public int count; // how often it has to be done, in all the time
}

/// <summary>The reward for reading an episode for the first time.</summary>
public sealed class StoryReward
{
    public int story_kind; // StoryKind
    public int story_id; // act, backstage story, event story, cross or camp backstage; 0: any
    public int episode_id; // 0: any
    public ItemEventInfoRootObject? reward;
}

/// <summary>What a lesson brings.</summary>
public sealed class LessonRule
{
    public int program_id; // 0: any
    public int lesson_id; // 0: any
    public int player_exp = 10; // each turn
    public int learning = 6; // mastery in percent, each turn of a partner
    public int intimacy = 3; // with a card, each turn of it
    public int tension = 15; // each turn outside the actors-high state
    public int drop_rate = 20; // chance in percent that a turn drops something
    public Drop[]? drops;
    public ItemEventInfoRootObject? clear; // each time
    public ItemEventInfoRootObject? first_clear;
    public ItemEventInfoRootObject? mission; // for each mission achieved
    public ItemEventInfoRootObject? all_missions;
    public ItemEventInfoRootObject? learning_reward; // for each threshold of mastery that opens an episode: 30, 60 and 100

    /// <summary>The first rule that holds for the lesson.</summary>
    public static LessonRule Of(WorldRules rules, int programId, int lessonId) => Array.Find(rules.lessons ?? [], rule =>
        (rule.program_id == 0 || rule.program_id == programId) && (rule.lesson_id == 0 || rule.lesson_id == lessonId)) ?? new();
}

/// <summary>Something that can drop.</summary>
public sealed class Drop
{
    public int type; // Sys.ItemType
    public int num = 1;
    public int? option_id; // which card, item or the like, or null
    public int weight = 1; // how often, compared with the others
}

/// <summary>What can be drawn in a scout.</summary>
public sealed class ScoutRule
{
    public int scout_id; // 0: any
    public Dictionary<int, int>? rates; // weight of each rarity
    public int[]? cards; // cards that can come; null: every first-stage card of the troupe
    public int[]? featured; // cards that come featured_rate times as often as others of their rarity
    public int featured_rate = 1;
    public int last_rarity; // a run of ten ends with a card of this rarity at least; 0: any
    public int distinct_flag; // 1 if no card comes twice in a run, while there are others of its rarity
    public int[]? choices; // cards to choose from, in choice and revival scouts
    public int repeatable_flag; // 1: what is otherwise once for each player can be had again and again
    public int event_points; // cheer or trail points for each card, while a vote or an anniversary runs
}
