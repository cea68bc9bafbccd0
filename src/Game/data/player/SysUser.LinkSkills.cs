namespace K7.Game;

/// <summary>The skills that cards have because they play together.</summary>
public static partial class SysUser
{
    public enum LinkSkillType { Normal, Event }

    /// <summary>Whom a link skill wants: the character, and the part of the story that the card is from, 0 for any.</summary>
    public readonly record struct linkSkillChr(int chrId, int sectionId);

    /// <summary>A link skill that a unit has.</summary>
    public sealed class SkillParamator
    {
        /// <summary>For event skills the kind of event, <see cref="EventKind"/>; else 0.</summary>
        public int eventType;
        public LinkSkillType linkSkillType;
        public int skillLinkId;

        /// <summary>Of the skills of a group a unit has only one. Event skills have no group.</summary>
        public int? skillLinkGroupId;
        public int skillLinkName_id;
        public int skillLinkExplanation_id;
        public int skillLinkSection;

        /// <summary>What the three kinds of acting are multiplied by.</summary>
        public double comedy;
        public double action;
        public double serious;

        /// <summary>When an event skill ends.</summary>
        public string? ed_date;
    }

    /// <summary>The link skills of a performance deck.</summary>
    public static List<SkillParamator> GetLinkSkillParamator(
        int unitNo_, List<SkillLinkData>? skillLinkDataList_, List<SkillEventData>? skillEventDataList_)
    {
        var cards = new List<int>();
        foreach (var cardNo in getPerformanceDeck(unitNo_) ?? [])
            if (GetCardObject(cardNo ?? 0) is { } card)
                cards.Add(card.card_id);
        return GetLinkSkillParamator(cards, skillLinkDataList_, skillEventDataList_, null);
    }

    /// <summary>The link skills of cards that play together, those of the event first.</summary>
    /// <param name="programId">Whose event skills count; nothing for all.</param>
    public static List<SkillParamator> GetLinkSkillParamator(
        List<int> cardIdList_, List<SkillLinkData>? skillLinkDataList_, List<SkillEventData>? skillEventDataList_, int? programId)
    {
        MCardObject[] cards = [.. cardIdList_.Select(SysMaster.GetCardObject).OfType<MCardObject>()];
        return
        [
            .. getEventLinkSkillParamator(cards, skillEventDataList_, programId),
            .. getLinkSkillParamator(cards, skillLinkDataList_),
        ];
    }

    private static IEnumerable<SkillParamator> getEventLinkSkillParamator(
        MCardObject[] cards, List<SkillEventData>? dataList, int? programId) =>
        from data in dataList ?? []
        where LinkSkills.Has(cards, data)
        let special = SysMaster.GetSkillLinkSpecialObject(data.mSkillEventID)
        where special is not null && (programId is null || programId == special.program_id)
        select new SkillParamator
        {
            eventType = SysMaster.GetEventObject(special.program_id)?.event_type ?? 0,
            linkSkillType = LinkSkillType.Event,
            skillLinkId = special.skill_link_special_id,
            skillLinkName_id = special.skill_link_special_name_id,
            skillLinkExplanation_id = special.skill_link_special_explanation_id,
            comedy = data.mComedy,
            action = data.mAction,
            serious = data.mSerious,
            ed_date = special.ed_date,
        };

    private static IEnumerable<SkillParamator> getLinkSkillParamator(MCardObject[] cards, List<SkillLinkData>? dataList) =>
        from data in LinkSkills.Of(cards, dataList, SysRequest.LastRequestDate(), IsLinkSkillKnown)
        let master = SysMaster.GetSkillLinkObject(data.mSkillLinkID)!
        select new SkillParamator
        {
            linkSkillType = LinkSkillType.Normal,
            skillLinkId = master.skill_link_id,
            skillLinkGroupId = data.mSkillLinkGroupID,
            skillLinkName_id = master.skill_link_name_id,
            skillLinkExplanation_id = master.skill_link_explanation_id,
            skillLinkSection = data.mSection,
            comedy = data.mComedy,
            action = data.mAction,
            serious = data.mSerious,
        };

    private static bool IsLinkSkillKnown(int id)
    {
        var isKnown = SysMaster.GetSkillLinkObject(id) is not null;
        App.Assert(isKnown, "The master link skill is not set");
        return isKnown;
    }
}
