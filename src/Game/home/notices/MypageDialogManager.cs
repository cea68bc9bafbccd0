/*
 * Builds the home screen's dialogs, mainly through Open, which ties each button to one chain: send
 * a request, wait for OK, close, then run the caller's action. Notices kept by the server pass a
 * SysRequestAnnounce call as that request; dialogs with nothing to take down pass AskNobody, so
 * the chain stays the same. The news page and the gem dialogs are kept in fields and opened again,
 * with the actions to run held beside them. ShowVideo links the gem offer to the dialog that
 * confirms the gem.
 */
using static K7.Game.UIDialog;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using TextId = K7.Game.FixedStringAppStringMypage.ID;
using TutorialId = K7.Game.FixedStringAppStringTutorial.ID;

namespace K7.Game;

/// <summary>
/// The dialogs of the home screen; whether one is due is for its caller to say. Each hands back once, when it has closed. A
/// notice that the server keeps closes only after the server has taken it down.
/// </summary>
public sealed class MypageDialogManager : MonoSingleton<MypageDialogManager>
{
    private const string Tag = AppSceneMypage.TagName;
    private const string VideoTitle = "Watch Videos";
    private const int TutorialEnd = 20;

    private UIDialogWebView? m_webViewDialog;
    private UIDialog? m_dialogRewardItemDialog;
    private UIDialog? m_uiDialogApplovinGetJewel;
    private UIDialogSimple? m_uiDialogConfirmGetGem;
    /// <summary>
    /// Read by the web dialog when it closes, because that dialog is made once while each later
    /// call brings a new action.
    /// </summary>
    private Action? m_webviewAction;

    /// <summary>What follows the video, however it ends.</summary>
    private Action? closeAction;

    /// <summary>
    /// The shape shared by server calls and local steps, so that Open can treat them alike. An
    /// implementation has to answer, or the press doesn't close the dialog.
    /// </summary>
    private delegate void Request(Action<enStatusCode>? answered);

    private static string ToPresent => SysString.GetCommon(CommonId.ToPresent);

    /// <summary>For the answer to a notice's taking down. A refusal has opened its own dialog, which leads to the top.</summary>
    public static Action<enStatusCode> OnceCleared(Action then) => status =>
    {
        // Any other status ends here: the dialog stays open and the caller's action doesn't run.
        if (status == enStatusCode.OK)
            then();
    };

    // The tutorial's end ---------------------------------------------------------------------------------------------

    public void CreateTutorialSecondDialog(Action? okAction)
    {
        var dialog = Open(Window.Middle, Icon.Reward, SysString.GetTutorial(TutorialId.Tu_Dialog_Title05), Button.S_Po,
            ReportTutorialEnd, (SysString.OK, okAction));
        Say(dialog, SysString.GetTutorial(TutorialId.Tu_Dialog_Text05));
        dialog.ShowGoods();
    }

    public void CreateTutorialSecondFinishDialog(Action? okAction) => Say(
        Open(Window.Small, Icon.None, SysString.GetTutorial(TutorialId.Tu_Dialog_Title06), Button.S_Po, TrackTutorialEnd,
            (SysString.OK, okAction)),
        SysString.GetTutorial(TutorialId.Tu_Dialog_Text06));

    // Notices --------------------------------------------------------------------------------------------------------

    public void CreateStoryOpenDialog(Action? closeAction)
    {
        var dialog = Open(
            Window.Small, Icon.None, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_RankUp_Title01), Button.S_Mi,
            SysRequestAnnounce.StoryOpenAnnounceDown, (SysString.Close, closeAction));
        Say(dialog, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_RankUp_Text01));
        dialog.Celebrate(Win.Story);
    }

    public void CreateRankReplaceDialog(ItemEventInfoRootObject? reward, int oldPlyerRank, Action? closeAction)
    {
        var dialog = Open(Window.Small, Icon.None, Text(TextId.Mp_Dialog_Title12), Button.S_Mi,
            SysRequestAnnounce.RankReplaceAnnounceDown, (SysString.Close, closeAction));
        Say(dialog, RankReplaceText(reward, oldPlyerRank));
        // A missing or empty list leaves only the text, which RankReplaceText then words without
        // goods.
        if (reward?.item_event_info is { Length: > 0 } goods)
            dialog.ShowGoods(goods);
    }

    public void CreateEventFinishDialogToPresent(Action? closeAction, Action? toPresentAction) => Say(
        Open(Window.Small, Icon.Reward, Text(TextId.Mp_Dialog_Title07), Button.L_Mi_Po,
            SysRequestAnnounce.EventFinishAnnounceDown, (SysString.Close, closeAction), (ToPresent, toPresentAction)),
        Text(TextId.Mp_Dialog_Text06));

    public void CreateEventFinishDialogToClose(Action? closeAction) => Say(
        Open(Window.Small, Icon.Reward, Text(TextId.Mp_Dialog_Title07), Button.L_Mi, SysRequestAnnounce.EventFinishAnnounceDown,
            (SysString.Close, closeAction)),
        Text(TextId.Mp_Dialog_Text06));

    public void CreateGetRewardItemDialog(Action? closeAction, int optionId)
    {
        if (Alive(m_dialogRewardItemDialog))
            m_dialogRewardItemDialog.In();
        else
            m_dialogRewardItemDialog = OpenEventReward(Button.L_Mi, (SysString.Close, closeAction), null);
        // Runs on both paths, so a dialog that is opened again still gets the card of this call.
        ShowCard(m_dialogRewardItemDialog, optionId);
    }

    public void CreateGetRewardItemDialogToPresent(Action? closeAction, Action? toPresentAction, int optionId) =>
        ShowCard(OpenEventReward(Button.L_Mi_Po, (SysString.Close, closeAction), (ToPresent, toPresentAction)), optionId);

    /// <summary>
    /// Open has created the content by the time it returns, so DialogChangeLetter can be fetched
    /// from the prefab and filled at once.
    /// </summary>
    public void CreateChangeItemDialog(int itemId, int changeItemId, uint num, Action? closeAction, Action? toPresentAction) =>
        Open(Window.Middle, Icon.Reward, Text(TextId.Mp_Dialog_Title08), Button.L_Mi_Po,
                SysRequestAnnounce.ChangeItemAnnounceDown, (SysString.Close, closeAction), (ToPresent, toPresentAction),
                AppSceneMypage.SCOUTLETTER_PREFAB_PATH)
            .ui!.GetComponent<DialogChangeLetter>()!.Initialize(itemId, changeItemId, num);

    public void CreateRookieGetDialog(Action? closeAction, Action? toRookieChallengeAction)
    {
        var dialog = Open(Window.Small, Icon.Reward, Text(TextId.Mp_Dialog_Title04), Button.S_Ne_Po,
            SysRequestAnnounce.RookieAnnounceDown, (SysString.Close, closeAction),
            (Text(TextId.Mp_ToRookieChallenge), toRookieChallengeAction));
        Say(dialog, Text(TextId.Mp_Dialog_Text03));
        dialog.ShowGoods();
    }

    public void CreateBtnMissionDialog(Action? closeAction, Action? toRookieChallengeAction) => Say(
        Open(Window.Small, Icon.Caution, Text(TextId.Mp_Dialog_Title06), Button.S_Ne_Po, AskNobody,
            (SysString.Close, closeAction), (Text(TextId.Mp_ToRookieChallenge), toRookieChallengeAction)),
        Text(TextId.Mp_Dialog_Text05));

    /// <summary>
    /// The null action only means that nothing follows the closing. The text comes from
    /// BlogConditionsText and is empty for some states.
    /// </summary>
    public void CreateBlogConditionsDialog(AppSceneMypage.BlogOpenType blogOpenType) => Say(
        Open(Window.Small, Icon.Caution, Text(TextId.Mp_Dialog_Title10), Button.L_Po, AskNobody, (SysString.OK, null),
            layer: App.UI.Front),
        BlogConditionsText(blogOpenType));

    // The news -------------------------------------------------------------------------------------------------------

    /// <param name="action">Runs when the page has closed and the player is still at home.</param>
    /// <param name="setBeginDelegate">The exit, for a link to another screen.</param>
    public void CreateInformationDialog(Action? action, Action<Action> setBeginDelegate, string? url)
    {
        // Stored before the page opens, since both the closing and a followed link read it from
        // the field.
        m_webviewAction = action;
        var news = m_webViewDialog ??=
            UIDialogManager.CreateWebView(() => m_webviewAction?.Invoke(), AppWebViewManager.webViewType.NewsAll, Tag);
        // Set again at each call, so that links use this call's setBeginDelegate although the
        // dialog is reused.
        AppWebViewManager.SetOnPressCallBack((screenId, type, param) =>
        {
            news.Out(_ =>
            {
                StaticMenu.Instance?.Finish();
                // False means that no other screen follows, so the player stays at home and the
                // stored action runs.
                if (!AppSceneMypage.ParamSceneNext(screenId, type, setBeginDelegate, param as string))
                    m_webviewAction?.Invoke();
            });
            AppWebViewManager.WebViewHide();
        });
        if (!string.IsNullOrEmpty(url))
            news.Additional(url);
        news.In();
    }

    // Gems for a video -----------------------------------------------------------------------------------------------

    public void ApplovinFreeJeweDialog(Action? closeAction) => CreateApplovinFreeJeweDialog(() => closeAction?.Invoke());

    public void CreateApplovinFreeJeweDialog(Action? closeAction)
    {
        // Kept for the way through the video, where ShowVideo's unpaid exit and the confirming
        // dialog both read it.
        this.closeAction = closeAction;
        if (Alive(m_uiDialogApplovinGetJewel))
            m_uiDialogApplovinGetJewel.In();
        else
            m_uiDialogApplovinGetJewel = Open(
                Window.Large, Icon.Info, VideoTitle, Button.L_Ne_Po, AskNobody, (SysString.Cancel, closeAction),
                ("Get Gems", ShowVideo), "Prefab/UI/Dialog/DialogContS_ApplovinPop", App.UI.Fore);
    }

    public void ShowDialogConfirmGetJewel()
    {
        // The button looks up both fields when it is pressed, so one dialog serves later calls
        // with their own closeAction.
        m_uiDialogConfirmGetGem ??= UIDialogManager.CreateSimple(
            Window.Small, Icon.Reward, VideoTitle, null, Button.L_Po, null, null,
            SysString.Close, _ => m_uiDialogConfirmGetGem!.Out(_ => closeAction?.Invoke()), null, null, App.UI.Fore, Tag);
        m_uiDialogConfirmGetGem.Text = "[323232FF]You received\nGems x 1";
        m_uiDialogConfirmGetGem.ShowGoods(new Sys.RewardItem((int)Sys.ItemType.FreeDiamond, 1, null));
        m_uiDialogConfirmGetGem.In();
    }

    /// <summary>
    /// ShowApplovin gets two ways on: the dialog that confirms the gem, or unpaid, which goes
    /// straight to closeAction without it.
    /// </summary>
    private void ShowVideo() => Pelora.Common.ApplovinShowController.ShowApplovin(
        ShowDialogConfirmGetJewel, $"{MypageMain.MypageApplovinId}", "", unpaid: () => closeAction?.Invoke());

    // What they share ------------------------------------------------------------------------------------------------

    /// <summary>
    /// Opens a dialog with one button or two. Either sends the request, closes the dialog and then does its own.
    /// </summary>
    private static UIDialog Open(
        Window window, Icon icon, string title, Button bar, Request request, (string Label, Action? Then) first,
        (string Label, Action? Then)? second = null, string? content = null, App.UI layer = App.UI.Overlay)
    {
        // Declared ahead of its creation because the lambdas from Press capture the variable; it
        // is assigned before the dialog opens and a button can be pressed.
        UIDialog dialog = null!;
        content ??= UIDialogManagerBase.getUITextPath(window);
        dialog = second is { } right
            ? UIDialogManager.Create(
                window, icon, title, content, bar, first.Label, Press(first.Then), right.Label, Press(right.Then), layer, Tag)
            : UIDialogManager.Create(window, icon, title, content, bar, first.Label, Press(first.Then), layer, Tag);
        dialog.In();
        return dialog;

        // Links the steps of a press. For the story notice that is StoryOpenAnnounceDown, then
        // OnceCleared on its status, then Out, and only when the dialog has closed the caller's
        // action; a null action just ends there.
        GameObjectDelegate Press(Action? then) => _ => request(OnceCleared(() => dialog.Out(_ => then?.Invoke())));
    }

    private static UIDialog OpenEventReward(Button bar, (string, Action?) first, (string, Action?)? second) => Open(
        Window.Small, Icon.Reward, Text(TextId.Mp_Dialog_Title11), bar, SysRequestAnnounce.EventRewardReceiptAnnounceDown, first,
        second, AppSceneMypage.EVENT_REWARD_PREFAB_PATH);

    /// <summary>
    /// Needs a dialog with the event reward prefab as content, for UIDialogEventPtRewardMain is
    /// looked up there. The card id is what the callers name optionId.
    /// </summary>
    private static void ShowCard(UIDialog dialog, int cardId) =>
        dialog.ui!.GetComponent<UIDialogEventPtRewardMain>()!.SetupItem(
            Sys.ItemType.Card, cardId, Text(TextId.Mp_Dialog_Text11), Tag);

    private static void Say(UIDialog dialog, string text) => dialog.SetText(text);

    /// <summary>
    /// Without values the text is returned as stored and isn't formatted, so any placeholders in it
    /// stay.
    /// </summary>
    private static string Text(TextId id, params ReadOnlySpan<object?> values) =>
        values.IsEmpty ? SysString.GetMypage(id) : SysString.Format(SysString.GetMypage(id), values);

    /// <summary>
    /// Answers OK within the same call, so OnceCleared goes straight on to close the dialog.
    /// </summary>
    private static void AskNobody(Action<enStatusCode>? answered) => answered?.Invoke(enStatusCode.OK);

    /// <summary>
    /// OrTop wraps the step that answers OK, so a press goes on only when OrTop runs it.
    /// </summary>
    private static void ReportTutorialEnd(Action<enStatusCode>? answered) =>
        SysRequestTutorial.SetMainTutorialID(TutorialEnd, DialogNetworkError.OrTop(() => AskNobody(answered)));

    /// <summary>
    /// Each press sends the event to both trackers and then answers OK without looking at a result.
    /// </summary>
    private static void TrackTutorialEnd(Action<enStatusCode>? answered)
    {
        FoxManager.FoxTrackEvent((int)AppsFlyerManager.EventType.TutorialComp, 0);
        AppsFlyerManager.TrackEvent(AppsFlyerManager.EventType.TutorialComp, 0);
        AskNobody(answered);
    }

    /// <summary>
    /// Chooses the text by which goods are in the reward. Two gem entries of 30 and 20 with no
    /// medals give (50, null), so Text13 is filled with the old rank, the present rank and 50 gems;
    /// with both kinds Text14 names both, and with neither Text12 names only the ranks.
    /// </summary>
    private static string RankReplaceText(ItemEventInfoRootObject? reward, int oldRank)
    {
        var (rank, medal) = (AppUser.Rank, SysString.GetCommon(CommonId.PremiumMedal));
        return (Total(Sys.ItemType.FreeDiamond), Total(Sys.ItemType.OthersItem)) switch
        {
            ({ } gems, { } medals) => Text(
                TextId.Mp_Dialog_Text14, oldRank, rank, SysString.Diamond, gems, SysString.UnitPiece, medal, medals,
                SysString.UnitSheet),
            ({ } gems, null) => Text(TextId.Mp_Dialog_Text13, oldRank, rank, SysString.Diamond, gems, SysString.UnitPiece),
            (null, { } medals) => Text(TextId.Mp_Dialog_Text13, oldRank, rank, medal, medals, SysString.UnitSheet),
            _ => Text(TextId.Mp_Dialog_Text12, oldRank, rank),
        };

        // Returns null, not 0, when no good has the type, because the switch tells absence from an
        // amount; a good with amount 0 would still be named.
        int? Total(Sys.ItemType type) => Array.FindAll(reward?.item_event_info ?? [], good => good.type == (int)type) is
        { Length: > 0 } goods ? goods.Sum(good => good.num) : null;
    }

    private static string BlogConditionsText(AppSceneMypage.BlogOpenType state)
    {
        if (state is not (AppSceneMypage.BlogOpenType.ReadMainStory or AppSceneMypage.BlogOpenType.ClearMissionRookie))
            return "";
        var scene = AppSceneMypage.Instance;
        var name = scene?.blogScriptableObject?.argDataList?.FirstOrDefault()?.text ?? "";
        // An id such as "3_12" splits into chapter 3 and episode 12. With no scene, or any other
        // number of parts, the text comes without values.
        return scene?.readBlogMainStoryActEpisodeId.Split('_') is [var chapter, var episode]
            ? Text(TextId.Mp_Dialog_Text09, name, chapter, episode)
            : Text(TextId.Mp_Dialog_Text09);
    }
}
