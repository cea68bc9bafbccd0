namespace K7.Game;

public abstract partial class SortFilterCommon
{
    /// <summary>
    /// A card with all that lists are sorted and filtered by, as it is at the moment. One that the player doesn't own counts as
    /// just joined. Making one costs a microsecond.
    /// </summary>
    public sealed class CardParam
    {
        internal CardParam(MCardObject m_card, MCharaObject m_chara, UCardObject? u_card, CardBoosts boosts, bool isBoostParam)
        {
            cardId = m_card.card_id;
            charaId = m_card.chara_id;
            rarity = m_card.rarity;
            attrType = m_card.attr_type;
            part = m_card.section_id;
            bloomCount = m_card.bloom;
            bloomGroup = m_card.bloom_group_id;
            teamType = m_chara.team_type;
            charaType = m_chara.chara_type;
            intimacy = SysUser.GetUCardIntimacyObject(m_card.bloom_group_id)?.intimacy ?? 0;
            maxIntimacy = SysMaster.GetIntimacyMax_02(m_card.rarity);
            getType = SysUser.GetCardAlbumObject(m_card.card_id)?.get_type ?? 0;
            boostObj = boosts.Find(m_card.card_id);
            boostBounsPoint = boostObj?.bonus_event_point ?? 0;
            if (u_card is not null)
            {
                uCardObject = u_card;
                cardNo = getDate = u_card.card_no;
                cardLevel = u_card.card_level;
                specialTrainingLevel = u_card.specialtraining;
                starSkillLevel = u_card.star_level;
                isLock = u_card.favorite_flag;
                ultimate = u_card.ultimate;
            }
            (comedy, action, serious) = SysMaster.GetCardParamator(
                cardId, cardLevel, specialTrainingLevel, isBoostParam ? boosts.CoefficientOf(cardId) : null);
            total = comedy + action + serious;
        }

        /// <summary>The player's card; nothing when only the kind of card is known.</summary>
        public UCardObject? uCardObject { get; }

        public long cardNo { get; } = -1;

        public int charaId { get; }

        public int cardId { get; }

        public int rarity { get; }

        public int intimacy { get; }

        public int maxIntimacy { get; }

        public int cardLevel { get; } = 1;

        /// <summary>Cards that joined later have higher numbers.</summary>
        public long getDate { get; } = -1;

        public int bloomCount { get; }

        public int specialTrainingLevel { get; }

        public int comedy { get; }

        public int action { get; }

        public int serious { get; }

        public int total { get; }

        public int teamType { get; }

        public int attrType { get; }

        /// <summary>What an event does for the card.</summary>
        public MEventBoostCardObject? boostObj { get; }

        public int charaType { get; }

        public int bloomGroup { get; }

        public int starSkillLevel { get; } = 1;

        public int isLock { get; }

        /// <summary>How the card came into the player's album; 0 for one that never did.</summary>
        public int getType { get; }

        /// <summary>The part of the story that the card belongs to.</summary>
        public int part { get; }

        public int boostBounsPoint { get; }

        public int ultimate { get; }
    }
}
