/*
 * Runs the notices of the home screen as a chain. myPageStartInformation walks the Information
 * steps, asks NoticeOf for an opener and stops at the first one it gets; that notice leads back to
 * the same method, so closing it begins the next walk. Steps already tried are passed over by
 * informationOverlapCheck, and so the walks end in informationFinish, which shows the balloon and
 * starts autoLooping. What is due comes from _mypageAnnounce, the stored home reply and saved
 * keys, and a button that leads to another screen leaves the chain through LeaveFor.
 */
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// What the player is told on coming home, one thing at a time. A pass opens the first notice that is due and hasn't been tried
/// in this visit; its closing starts the next pass.
/// </summary>
public sealed partial class MypageMain
{
    /// <summary>
    /// Holds a step as soon as it is tried, due or not, so that later walks don't look at it again.
    /// </summary>
    private readonly List<Information> _informationCheckList = [];
    /// <summary>
    /// Between the top bar and everybody's hair: at the foot are the names of all that the player may tap next.
    /// </summary>
    private const float BeltHeight = 240, BeltBreadth = 40;

    private UIDialogBelt? m_belt;

    /// <summary>
    /// The numbers are the order of telling, because Enum.GetValues returns them ascending, and
    /// they are also stored as the marker. Moving a step changes both what comes first and what
    /// counts as past.
    /// </summary>
    public enum Information
    {
        Information = 1,
        Applovin,
        StoryOpen,
        RankReplace,
        FlowerPoint,
        PresentBox,
        EventFinish,
        EventReward,
        ChangeItem,
        DiamondAlert,
        TitleGet,
        RewardGet,
        RookieGet,
        ReceiptCheck,
    }

    private static MypageDialogManager Dialogs => MypageDialogManager.Instance!;

    /// <summary>The step that was tried last in this run.</summary>
    private static Information Marker => (Information)AppGlobalManager.GetInt(SysString.MYPAGE_NOTIFICATION_KEY, 0);

    private static bool HasUnreadNews =>
        AppSaveDataManager.GetString(SysString.MYPAGE_INFORMATION_KEY) != ApiCommManager.Instance!.RevBasic;

    public void myPageStartInformation()
    {
        // While the player is leaving, neither a new notice nor informationFinish may start.
        if (m_isLeaving)
            return;
        // Read once, as informationOverlapCheck overwrites the stored marker. With 14 from an
        // earlier visit, step 1 sets it to 1, yet step 5 of this walk is still compared with 14
        // and counts as past.
        var marker = Marker;
        foreach (var step in Enum.GetValues<Information>())
        {
            // These belong to the way in from the title: a run that is past them doesn't go back.
            var isPast = marker >= step
                && step is Information.FlowerPoint or Information.PresentBox or Information.DiamondAlert
                    or Information.ReceiptCheck;
            // The order matters: a past step isn't marked as tried, while a step that is merely
            // not due is marked before NoticeOf returns null.
            if (!isPast && informationOverlapCheck(step) && NoticeOf(step, myPageStartInformation) is { } open)
            {
                open();
                return;
            }
        }
        informationFinish();
    }

    /// <summary>True the first time that a step is tried in a visit.</summary>
    public bool informationOverlapCheck(Information step)
    {
        if (_informationCheckList.Contains(step))
            return false;
        _informationCheckList.Add(step);
        AppGlobalManager.SetInt(SysString.MYPAGE_NOTIFICATION_KEY, (int)step);
        return true;
    }

    public void informationFinish()
    {
        // From here the back key only closes a dialog that allows it, and otherwise does nothing.
        AppAndroidBackManager.SetDelegate(() =>
        {
            if (AppAndroidBackManager.CanInDialog())
                AppAndroidBackManager.InAppKillDialog();
        });
        m_mypageBalloon.In(Scene.selectCharaNumber);
        Run(autoLooping());
    }

    /// <summary>What opens the step's notice; nothing when it isn't due.</summary>
    private Action? NoticeOf(Information step, Action next)
    {
        // The reply stays for the whole run, so what a belt has told is taken out of it.
        var reply = SysRequest.Store.MypageMypage?.body;
        // Pairs the step with the announcement by pattern. If the announcement is null, the steps
        // that need it fall through to null, while news, video, belts and the purchase check can
        // still come up.
        return (step, _mypageAnnounce) switch
        {
            (Information.Information, _) when HasUnreadNews => TellNews,
            (Information.Applovin, _) when IsVideoOffered() => () => OfferVideo(next),
            (Information.StoryOpen, { story_open_flag: 1 }) => () => Dialogs.CreateStoryOpenDialog(next),
            (Information.RankReplace, { rank_replace_reward: { } reward, rank_replace_old_rank: var rank }) =>
                () => Dialogs.CreateRankReplaceDialog(reward, rank, next),
            (Information.FlowerPoint, _) when reply is { total_friend_point: not 0 } =>
                () => ShowBelt(FriendPointText(reply), () => reply.total_friend_point = 0),
            (Information.PresentBox, _) when reply is { box_alert_flag: 1 } =>
                () => ShowBelt(SysString.GetDialog(DialogId.Di_Belt_Present_Text001), () => reply.box_alert_flag = 0),
            (Information.EventFinish, { event_finish_flag: 1 } announce) => () => TellEventEnd(announce, next),
            (Information.EventReward, { event_reward_receipt_flag: 1 } announce) => () => TellEventReward(announce, next),
            (Information.ChangeItem, { change_item: not null } announce) => () => TellChangedLetter(announce, next),
            (Information.DiamondAlert, _) when reply is { diamond_alert_flag: 1 } =>
                () => ShowBelt(SysString.GetDialog(DialogId.Di_Belt_UseBy_Text001), () => reply.diamond_alert_flag = 0),
            (Information.TitleGet, { last_get_title_id: not null }) =>
                () => MenuTitleAnnounceManager.Instance!.Announce(next, () => LeaveFor(ScreenType.Menu_Title), Tag),
            (Information.RewardGet, { last_get_task_limited_id: not null } or { last_get_task_weekly_id: not null }
                or { last_get_task_daily_id: not null }) => () => TellMissions(next),
            (Information.RookieGet, { last_get_task_rookie_id: not null }) =>
                () => Dialogs.CreateRookieGetDialog(next, () => LeaveFor(ScreenType.Mypage_Mission_Rookie)),
            (Information.ReceiptCheck, _) => () => CheckPurchase(next),
            _ => null,
        };
    }

    private static void Store(string key, string value)
    {
        AppSaveDataManager.SetString(key, value);
        AppSaveDataManager.Save();
    }

    private void TellNews()
    {
        OpenNews();
        // Storing the revision makes HasUnreadNews false until RevBasic changes.
        Store(SysString.MYPAGE_INFORMATION_KEY, ApiCommManager.Instance!.RevBasic);
    }

    private void OpenNews() => Dialogs.CreateInformationDialog(
        () =>
        {
            // The chain goes on only if the news is still the last step tried; when it is opened
            // after later steps, closing it must not start a walk.
            if (Marker == Information.Information)
                myPageStartInformation();
            m_messageDisp.SetActive(false);
        },
        SetBeginDelegate, SysRequest.Store.configData?.url_news_all);

    private static bool IsVideoOffered() =>
        VideosLeft(MypageApplovinId) != 0 && AppSaveDataManager.GetString(SysString.MYPAGE_APPLOVIN_KEY) != "1";

    private static void OfferVideo(Action next) => Dialogs.ApplovinFreeJeweDialog(() =>
    {
        // Stored however the offer ends, so IsVideoOffered is false from then on while the key
        // keeps this value.
        Store(SysString.MYPAGE_APPLOVIN_KEY, "1");
        next();
    });

    private static string FriendPointText(Api.Mypage.Mypage.Response.Main reply) => SysString.Format(
        SysString.GetDialog(DialogId.Di_Belt_Friend_Text001),
        SysString.Format(SysString.GetDialog(DialogId.Di_Belt_Friend_Text002), reply.friend_support_count),
        SysString.Format(SysString.GetDialog(DialogId.Di_Belt_Friend_Text003), reply.friend_flower_count),
        reply.total_friend_point);

    private void ShowBelt(string text, Action shown)
    {
        m_belt ??= UIDialogManager.CreateBelt(App.UI.Front, Tag);
        m_belt.LieAt(BeltHeight, BeltBreadth);
        m_belt.In(text, _ => myPageStartInformation());
        // Runs at once, without waiting for the belt to go. The text was built before the call, so
        // zeroing the points here can't change it.
        shown();
    }

    private void LeaveForPresents() => LeaveFor(ScreenType.Mypage_Pressent_List);

    // Of the three notices at an event's end, only the last one offers the way to the presents.
    private void TellEventEnd(UMypageAnnounceObject announce, Action next)
    {
        var hasChanges = announce.change_item is not null;
        // Moves on with no dialog when ChangedLetter finds nothing, and so sends no request
        // either.
        if (hasChanges && AppSceneMypage.ChangedLetter(announce) is null)
            next();
        else if (hasChanges || announce.event_reward_receipt_flag == 1)
            Dialogs.CreateEventFinishDialogToClose(next);
        else
            Dialogs.CreateEventFinishDialogToPresent(next, LeaveForPresents);
    }

    private void TellEventReward(UMypageAnnounceObject announce, Action next)
    {
        var hasChanges = announce.change_item is not null;
        // A missing card alone skips the notice; a missing letter does so only when change_item is
        // set, since && binds tighter than ||.
        if (AppSceneMypage.TrainedCard() is not { } card || hasChanges && AppSceneMypage.ChangedLetter(announce) is null)
            next();
        else if (hasChanges)
            Dialogs.CreateGetRewardItemDialog(next, card);
        else
            Dialogs.CreateGetRewardItemDialogToPresent(next, LeaveForPresents, card);
    }

    private void TellChangedLetter(UMypageAnnounceObject announce, Action next)
    {
        if (AppSceneMypage.ChangedLetter(announce) is { } letter)
            Dialogs.CreateChangeItemDialog(letter.item_id, letter.change_item_id, letter.num, next, LeaveForPresents);
        else
            next();
    }

    private void TellMissions(Action next) => ChallengeUtil.InClearTask(
        next, SysString.GetMypage(FixedStringAppStringMypage.ID.Mp_ToChallenge), () => LeaveFor(ScreenType.Mypage_Mission_Daily),
        App.UI.Front, Tag);

    private static void CheckPurchase(Action next)
    {
        // A recorded exception goes before a pending product. Each branch passes next on or calls
        // it, as the chain would stop here otherwise.
        if (InAppPurchaseManager.Instance is { exceptionFlag: true } failed)
            failed.ExceptionDialog(Tag, next);
        else if (InAppPurchaseManager.Instance is { product: not null } pending)
            pending.VerifyCheckDialog(Tag, next, InAppPurchaseManager.ReceiptCheckType.Refresh);
        else
            next();
    }
}
