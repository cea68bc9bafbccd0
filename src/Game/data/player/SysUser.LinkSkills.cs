namespace K7.Game;

/// <summary>The skills that cards have because they play together.</summary>
public static partial class SysUser
{
    /// <summary>Decks have five cards and a guest; more are only looked at together, never played.</summary>
    private const int UsualUnit = 6;

    public enum LinkSkillType { Normal, Event }

    /// <summary>
    /// A card of a unit, or what a link skill wants there: the character, and the part of the story it is from.
    /// </summary>
    public readonly record struct linkSkillChr(int chrId, int sectionId)
    {
        public bool IsMetBy(linkSkillChr card) => chrId == card.chrId && (sectionId == 0 || sectionId == card.sectionId);
    }

    /// <summary>A link skill that a unit has.</summary>
    public sealed class SkillParamator
    {
        /// <summary>For event skills the kind of event, <see cref="Sys.kEventType"/>; else 0.</summary>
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
        var cards = new List<int>(UsualUnit);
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
        var skills = new List<SkillParamator>();
        var count = cardIdList_.Count;
        Span<linkSkillChr> unit = count <= UsualUnit ? stackalloc linkSkillChr[UsualUnit] : new linkSkillChr[count];
        var groups = Members(unit, cardIdList_, card => new(card.bloom_group_id, 0));
        AddEventLinkSkills(skills, groups, skillEventDataList_ ?? [], programId);
        var characters = Members(unit, cardIdList_, card => new(card.chara_id, card.section_id));
        AddLinkSkills(skills, characters, skillLinkDataList_ ?? []);
        return skills;
    }

    private static void AddEventLinkSkills(
        List<SkillParamator> skills, ReadOnlySpan<linkSkillChr> unit, List<SkillEventData> dataList, int? programId)
    {
        foreach (var data in dataList)
        {
            ReadOnlySpan<linkSkillChr> wanted =
            [
                new(data.mTartget1, 0), new(data.mTartget2, 0), new(data.mTartget3, 0),
                new(data.mTartget4, 0), new(data.mTartget5, 0), new(data.mTartget6, 0),
            ];
            if (!IsComplete(unit, wanted)
                || SysMaster.GetSkillLinkSpecialObject(data.mSkillEventID) is not { } special
                || (programId is not null && programId != special.program_id))
                continue;
            skills.Add(new SkillParamator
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
            });
        }
    }

    private static void AddLinkSkills(List<SkillParamator> skills, ReadOnlySpan<linkSkillChr> unit, List<SkillLinkData> dataList)
    {
        foreach (var data in dataList)
        {
            ReadOnlySpan<linkSkillChr> wanted =
            [
                new(data.mTartget1, data.mTartget1Section), new(data.mTartget2, data.mTartget2Section),
                new(data.mTartget3, data.mTartget3Section), new(data.mTartget4, data.mTartget4Section),
                new(data.mTartget5, data.mTartget5Section), new(data.mTartget6, data.mTartget6Section),
            ];
            if (!IsComplete(unit, wanted)
                || (data.mOpDateTime != "" && SysRequest.StringToDate(data.mOpDateTime) > SysRequest.LastRequestDate()))
                continue;
            if (SysMaster.GetSkillLinkObject(data.mSkillLinkID) is not { } master)
            {
                App.Assert("マスターのリンクスキルが設定されていません");
                continue;
            }
            if (!TakePlaceInGroup(skills, data))
                continue;
            skills.Add(new SkillParamator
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
            });
        }
    }

    /// <summary>
    /// Of the skills of a group the later one counts as soon as it is stronger in anything; the other has to go.
    /// </summary>
    private static bool TakePlaceInGroup(List<SkillParamator> skills, SkillLinkData data)
    {
        for (var i = 0; i < skills.Count; i++)
        {
            var other = skills[i];
            if (other.skillLinkGroupId != data.mSkillLinkGroupID)
                continue;
            if (other.comedy >= data.mComedy && other.action >= data.mAction && other.serious >= data.mSerious)
                return false;
            skills.RemoveAt(i);
            break;
        }
        return true;
    }

    private static ReadOnlySpan<linkSkillChr> Members(
        Span<linkSkillChr> unit, List<int> cards, Func<MCardObject, linkSkillChr> memberOf)
    {
        var count = 0;
        foreach (var id in cards)
            if (SysMaster.GetCardObject(id) is { } card)
                unit[count++] = memberOf(card);
        return unit[..count];
    }

    /// <summary>Whether everybody wanted is there. Each card answers for one of them at most.</summary>
    private static bool IsComplete(ReadOnlySpan<linkSkillChr> unit, ReadOnlySpan<linkSkillChr> wanted)
    {
        var missing = 0;
        for (var i = 0; i < wanted.Length; i++)
            if (wanted[i].chrId > 0)
                missing |= 1 << i;
        foreach (var member in unit)
            for (var i = 0; i < wanted.Length; i++)
                if ((missing & (1 << i)) != 0 && wanted[i].IsMetBy(member))
                {
                    missing &= ~(1 << i);
                    break;
                }
        return missing == 0;
    }
}
