/*
 * Decides which footer buttons carry a badge or a campaign balloon. The BadgeCheck methods work
 * out a state from the user's data and the master tables and hand it to BadgeSetup, which saves it
 * and, once the tutorial is cleared, shows it. RestoreBadges sets the buttons from the saved
 * values without looking at that data again. The scout badge also rests on two saved ids, which
 * BadgeCheckScout compares with the table and FooterBadgeScoutDone updates. Campaign texts are
 * worked out on each call and not saved.
 */
using System.Globalization;

namespace K7.Game;

/// <summary>
/// What is new in each area. The badges are kept on the device, so that they are right from the first moment; before the
/// main tutorial is done they are kept but not shown.
/// </summary>
public sealed partial class CommonFooterManager
{
    private const string FooterScountSaveKey = "FooterScountSaveKey";
    private const string FooterFriendScountSaveKey = "FooterFriendScountSaveKey";

    private static bool IsPlayerKnown => SysUser.Instance.player_id != 0;

    public void BadgeSetup(ButtonType type, bool enable, int badgeNum)
    {
        // Before the login there is nobody whose badge this could be.
        if (!IsPlayerKnown || SaveKeyOf(type) is not { } key)
            return;
        // With no button found the display steps are skipped, but the state is still saved.
        var button = Find(type);
        if (SysUser.TutorialClear)
            button?.pop?.SetActive(enable);
        if (type == ButtonType.Arbeit && button?.labelNum is { } label)
            label.Text = badgeNum.ToString(CultureInfo.InvariantCulture);
        // Arbeit keeps its count, the other types 1 or 0.
        AppSaveDataManager.SetInt(key, type == ButtonType.Arbeit ? badgeNum : enable ? 1 : 0);
        AppSaveDataManager.Save();
    }

    public void BadgeCheckStory(bool forceBadge)
    {
        var user = SysUser.Instance;
        // Absent or empty tables count as read, so without forceBadge they turn the badge off. A
        // cross backstage row needs more than being unread: with both card flags at 0 it gives no
        // badge.
        BadgeSetup(
            ButtonType.Story,
            forceBadge
                || Any(user.u_story_episode, row => row.read_flag != 1)
                || Any(user.u_story_backstage_episode, row => row.read_flag != 1)
                || Any(user.u_story_camp_backstage, row => row.read_flag != 1)
                || Any(user.u_story_cross_backstage,
                    row => row is { read_flag: 0 } and ({ cross_card1_get_flag: 1 } or { cross_card2_get_flag: 1 }))
                || Any(user.u_story_event_episode, row => row.read_flag != 1),
            0);
    }

    public void BadgeCheckActing()
    {
        // With no programs the badge stays as it was instead of being turned off.
        if (SysUser.Instance.u_program is { Length: > 0 } programs)
            BadgeSetup(
                ButtonType.Acting,
                Any(programs, row => row.new_flag != 0 && SysMaster.GetProgramObject(row.program_id) is { show_flag: not 0 }), 0);
    }

    /// <summary>Counts the jobs that are new, or that nobody is at.</summary>
    public void BadgeCheckArbeit()
    {
        if (SysUser.Instance.u_workspot is not { Length: > 0 } spots)
            return;
        var now = AppUser.Date;
        var count = 0;
        // A spot that is both new and past its date counts once.
        foreach (var spot in spots)
            if (spot is not null && (spot.new_flag == 1 || SysRequest.StringToDate(spot.limited_date) < now))
                count++;
        BadgeSetup(ButtonType.Arbeit, count > 0, count);
    }

    /// <summary>Turns the badge on for a scout that the player hasn't looked at. Only a look turns it off.</summary>
    public void BadgeCheckScout()
    {
        var newest = AppSaveDataManager.GetInt(FooterScountSaveKey);
        var friend = AppSaveDataManager.GetInt(FooterFriendScountSaveKey);
        // An ordinary scout must have a higher id than the newest seen, while a friend scout need
        // only differ from the saved one. With 50 and 40 saved, a friend scout 45 lights the badge
        // and an ordinary 45 doesn't.
        if (Any(SysMaster.Instance.m_scout, row => row.scout_id > newest || IsFriendScout(row) && row.scout_id != friend))
            BadgeSetup(ButtonType.Scout, true, 0);
    }

    public void FooterBadgeScoutDone()
    {
        BadgeSetup(ButtonType.Scout, false, 0);
        var newest = AppSaveDataManager.GetInt(FooterScountSaveKey);
        foreach (var scout in SysMaster.Instance.m_scout ?? [])
        {
            // Starting from the saved id keeps the mark from falling when the newest scouts leave
            // the table.
            newest = Math.Max(newest, scout.scout_id);
            if (IsFriendScout(scout))
                AppSaveDataManager.SetInt(FooterFriendScountSaveKey, scout.scout_id);
        }
        AppSaveDataManager.SetInt(FooterScountSaveKey, newest);
        // BadgeSetup saved before the ids were set, so they need a save of their own.
        AppSaveDataManager.Save();
    }

    public void CampaignCheckMenu() => Find(ButtonType.Menu)?.ShowCampaigns(getCampaignList(ButtonType.Menu));

    private void RestoreBadges()
    {
        // A type without a save key, such as Menu, has its badge hidden here.
        foreach (var button in m_button)
            button.pop?.SetActive(SaveKeyOf(button.buttonType) is { } key && AppSaveDataManager.GetInt(key) == 1);
    }

    private void ShowCampaigns()
    {
        foreach (var button in m_button)
            button.ShowCampaigns(getCampaignList(button.buttonType));
    }

    /// <summary>
    /// Saved values are left alone, so RestoreBadges can still read them afterwards.
    /// </summary>
    private void HideBadges()
    {
        foreach (var button in m_button)
        {
            button.pop?.SetActive(false);
            button.ShowCampaigns([]);
        }
    }

    /// <summary>
    /// Null marks a type whose badge isn't kept; BadgeSetup ignores such a type altogether.
    /// </summary>
    private static string? SaveKeyOf(ButtonType type) => type switch
    {
        ButtonType.Story => "Footer_Story",
        ButtonType.Member => "Footer_Member",
        ButtonType.Acting => "Footer_Acting",
        ButtonType.Scout => "Footer_Scout",
        ButtonType.Arbeit => "Footer_Arbeit",
        _ => null,
    };

    /// <summary>What the balloon over a button says.</summary>
    private static List<string> getCampaignList(ButtonType type)
    {
        var target = type switch
        {
            ButtonType.Member => Sys.CampaignTarget.Member,
            ButtonType.Acting => Sys.CampaignTarget.Acting,
            ButtonType.Arbeit => Sys.CampaignTarget.Arbeit,
            ButtonType.Scout => Sys.CampaignTarget.Scout,
            ButtonType.Menu => Sys.CampaignTarget.Menu,
            _ => default,
        };
        var texts = new List<string>();
        foreach (var campaign in SysMaster.Instance.m_campaign ?? [])
            if (campaign is { campaign_name_id: { } name } && campaign.campaign_target == (int)target)
                texts.Add(SysString.GetCommon(name));
        // The menu's is about the bonus that comes with purchases; there is never more than one.
        if (target == Sys.CampaignTarget.Menu && (texts.Count > 1 || SysUser.IsAllGetProductBonusObject()))
            texts.Clear();
        return texts;
    }

    private static bool IsFriendScout(MScoutObject scout) => scout.scout_type == (int)Sys.ScoutType.Friend;

    /// <summary>
    /// Null rows are skipped before the test, so the conditions can read fields without checking.
    /// </summary>
    private static bool Any<T>(T[]? rows, Predicate<T> isMet) where T : class =>
        Array.Exists(rows ?? [], row => row is not null && isMet(row));
}
