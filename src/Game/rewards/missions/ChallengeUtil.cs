using static K7.Game.FixedStringAppStringChallenge.ID;
using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;

namespace K7.Game;

/// <summary>Claims missions, leads to where they are done, and tells once of one that was cleared, here or at home.</summary>
public static class ChallengeUtil
{
    public const string VideosTitle = "Watch Videos", VideosReset = "Watch Videos Missions are reset at 12 AM PT.";

    /// <summary>How many videos there are for missions today, and what each brings.</summary>
    public static Api.Mypage.Mypage.Response.Offerwall_leave.Offerwall_leaveObject? Videos =>
        SysRequestOfferwall.GetOfferwallListObject(MypageMain.MissionApplovinId);

    /// <summary>Only one is told of at a time. One whose time is over doesn't hide the others.</summary>
    private static ChallengeMission? Announced => SysUser.Instance.u_mypage_announce is not { } notices || IsPastMidnight ? null
        : ChallengeMission.Find(ChallengeType.Limited, notices.last_get_task_limited_id)
            ?? ChallengeMission.Find(ChallengeType.Weekly, notices.last_get_task_weekly_id)
            ?? ChallengeMission.Find(ChallengeType.Daily, notices.last_get_task_daily_id);

    /// <summary>Nothing can be claimed then: the way to the missions leads to the title and the new day, which has its own.</summary>
    private static bool IsPastMidnight =>
        SysRequest.Store.MypageMypage is { } visit && SysRequest.StringToDate(visit.execute_date).Date < AppUser.Date.Date;

    // The screen -----------------------------------------------------------------------------------------------------

    public static void SetStaticMenu() => StaticMenu.SetLeaving(AppSceneChallenge.EndScreen);

    public static void SetTitleBar(ChallengeType type)
    {
        FixedStringAppStringChallenge.ID[] ids = type switch
        {
            ChallengeType.Daily => [Ch_Title01, Ch_Title01_FlowText01, Ch_Title01_FlowText02, Ch_Title01_FlowText03],
            ChallengeType.Weekly => [Ch_Title02, Ch_Title02_FlowText01, Ch_Title02_FlowText02, Ch_Title02_FlowText03],
            ChallengeType.Limited => [Ch_Title03, Ch_Title03_FlowText01, Ch_Title03_FlowText02, 0],
            _ => [0, 0, 0, 0],
        };
        setTitleBarText((int)ids[0], (int)ids[1], (int)ids[2], (int)ids[3], type);
    }

    public static void setTitleBarText(int titleId, int flowText01, int flowText02, int flowText03, ChallengeType type)
    {
        if (StaticMenu.Instance is not { } menu)
            return;
        if (type == ChallengeType.Videos)
            menu.SetTitleBarText(
                VideosTitle, "Videos will begin after you tap the 'Go' button", "Mission awards will be sent to your Prizes",
                VideosReset);
        else if (titleId < 1 || flowText01 < 1)
            menu.SetTitleBarText("", "", "", "");
        else
            menu.SetTitleBarText(Text(titleId), Text(flowText01), Text(flowText02), Text(flowText03));

        static string? Text(int id) => id == 0 ? null : SysString.GetChallenge(id);
    }

    public static void Jump(ChallengeType type, int task_id)
    {
        if (ChallengeMission.Find(type, task_id)?.Link is { } link)
            AppSceneManager.Next(AppScreen.GetScreen((ulong)link));
    }

    // Claiming -------------------------------------------------------------------------------------------------------

    /// <summary>The missions that are cleared and not yet claimed; nothing for what is no tab.</summary>
    public static List<int>? GetNonReceiveIdList(ChallengeType type) => type is ChallengeType.None or ChallengeType.Max
        ? null
        : [.. ChallengeMission.All(type).Where(mission => mission.IsUnclaimed).Select(mission => mission.Id)];

    public static void RequestReceive(ChallengeType type, int task_id) => Claim(type, [task_id]);

    public static void RequestReceive(ChallengeType type) => Claim(type, GetNonReceiveIdList(type) ?? []);

    public static List<Sys.RewardItem> getRewardList(ChallengeType type, int task_id) =>
        [.. (ChallengeMission.Find(type, task_id)?.Rewards ?? []).Select(RewardOf)];

    public static List<Sys.RewardItem> getRewardList(ChallengeType type, List<int> task_ids) =>
        [.. task_ids.SelectMany(id => getRewardList(type, id))];

    public static Sys.RewardItem RewardOf(ItemEventInfoObject reward) => new(reward.type, reward.num, reward.option_id);

    // The notice -----------------------------------------------------------------------------------------------------

    public static void DownloadClearItem(string tagName) => SysDownload.DownloadItemEventInfoArray(Announced?.Rewards, tagName);

    public static void InClearTask() => InClearTask(null, null, null, App.UI.Front, AppSceneChallenge.TagName);

    /// <param name="closeDel">Runs at once when there is nothing to tell.</param>
    public static void InClearTask(Action? closeDel, string? rightButton, Action? rightDel, App.UI ui, string tagName)
    {
        if (!checkClear(closeDel, rightButton, rightDel, ui, tagName))
            closeDel?.Invoke();
    }

    public static bool checkClear(Action? finishDel, string? rightButton, Action? rightDel, App.UI ui, string tagName)
    {
        if (Announced is not { Rewards.Length: > 0 } mission)
            return false;
        var text = SysString.Format(SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_ChText01), mission.Description);
        ChallengeDialogManager.inClearDialog(finishDel, rightButton, rightDel, mission.Rewards, text, ui, tagName);
        return true;
    }

    /// <summary>Tells the server that the notice was seen. The request itself deals with a refusal.</summary>
    public static void RequestAnnounceDown(Action? finishDel) => SysRequestAnnounce.ChallengeAnnounceDown(status =>
    {
        if (status == enStatusCode.OK)
            finishDel?.Invoke();
    });

    private static void Claim(ChallengeType type, List<int> ids) =>
        SysRequestChallenge.Receive(type, ids, DialogNetworkError.OrTop(() => ChallengeDialogManager.inRewardDialog(type, ids)));
}
