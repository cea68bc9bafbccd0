/*
 * Picks the campaigns for a screen out of Instance.m_campaign, and the scout letter out of a
 * scout's bonus rewards. The campaign methods named after a screen only choose a target and its
 * kinds; GetCampaignInfo does the filtering for them. For the letter, the number of draws selects
 * one of the scout's two bonuses, whose rewards are then checked against the item table.
 */
namespace K7.Game;

/// <summary>The campaigns that run, by the screens that they are for. The server sends no others.</summary>
public static partial class SysMaster
{
    /// <param name="typeList">The kinds that count; nothing for all of them.</param>
    public static List<MCampaignObject> GetCampaignInfo(Sys.CampaignTarget target, int[]? typeList)
    {
        // FindAll makes a new list, so the removal below leaves the master table as it is.
        var campaigns = Rows.FindAll(Instance.m_campaign, (int)target, row => row.campaign_target);
        // With a list given, a campaign without a type is dropped too; with null it stays. An
        // empty list therefore removes everything.
        if (typeList is not null)
            campaigns.RemoveAll(row => row.campaign_type is not { } type || !typeList.Contains(type));
        return campaigns;
    }

    /// <summary>
    /// The kinds are compared as bare integers, so they must come from the enumeration that goes
    /// with the target.
    /// </summary>
    public static List<MCampaignObject> GetCampaignInfoMember() => GetCampaignInfo(
        Sys.CampaignTarget.Member, [(int)Sys.CampaignTypeMember.SuccessUp, (int)Sys.CampaignTypeMember.SkillUp]);

    public static List<MCampaignObject> GetCampaignInfoLesson() => GetCampaignInfo(
        Sys.CampaignTarget.Acting,
        [
            (int)Sys.CampaignTypeActing.Lesson_DropUp,
            (int)Sys.CampaignTypeActing.Lesson_ExpUp,
            (int)Sys.CampaignTypeActing.Lesson_IntimacyUp,
            (int)Sys.CampaignTypeActing.Lesson_LearningUp,
            (int)Sys.CampaignTypeActing.Lesson_LpHalf,
        ]);

    public static List<MCampaignObject> GetCampaignInfoDigest() =>
        GetCampaignInfo(Sys.CampaignTarget.Acting, [(int)Sys.CampaignTypeActing.Digest_CoinUp]);

    public static List<MCampaignObject> GetCampaignInfoArbeit() => GetCampaignInfo(
        Sys.CampaignTarget.Arbeit, [(int)Sys.CampaignTypeArbeit.CoinUp, (int)Sys.CampaignTypeArbeit.DropUp]);

    public static List<MCampaignObject> GetCampaignInfoScout() => GetCampaignInfo(Sys.CampaignTarget.Scout, null);

    public static List<MCampaignObject> GetCampaignInfoMenu() => GetCampaignInfo(Sys.CampaignTarget.Menu, null);

    /// <summary>The letter that a scout's draws bring besides; an empty reward when they bring none.</summary>
    /// <param name="scoutCount">1 or 10 draws; others bring nothing.</param>
    public static ItemEventInfoObject GetScoutBonusLetterInfo(int scout_id, int scoutCount)
    {
        var scout = GetScoutObject(scout_id);
        // An unknown scout and a count such as 5 both end in null, which the other overload turns
        // into an empty reward.
        return GetScoutBonusLetterInfo(scoutCount switch
        {
            1 => scout?.bonus_once,
            10 => scout?.bonus_continuously,
            _ => null,
        });
    }

    public static ItemEventInfoObject GetScoutBonusLetterInfo(ItemEventInfoRootObject? infoRoot)
    {
        // The reward's type alone doesn't settle it: the item that option_id names must also have
        // the category and the effect of a scout letter. The first match is returned, and later
        // ones are not added to it.
        foreach (var reward in infoRoot?.item_event_info ?? [])
            if (Sys.CheckItemType(reward.type, Sys.ItemType.OthersItem)
                && GetItemObject(reward.option_id ?? 0) is
                {
                    item_category: (int)Sys.ItemCategory.Others, effect_type: (int)Sys.ItemOthersEffectType.ScoutLetter,
                })
                return reward;
        // The result is not null even without a letter, so a caller has to tell the two cases
        // apart by the reward's fields.
        return new ItemEventInfoObject();
    }

    public static bool HasReward(ItemEventInfoRootObject? eventInfoRoot) => Sys.HasReward(eventInfoRoot);
}
