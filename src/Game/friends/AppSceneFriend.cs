/*
 * Runs the friend screen from loading to unloading and holds what its tabs share: the data
 * manager, one dialog of each kind and a single timer. FromJump has to come before Init, which
 * hands the chosen tab to the main view, and UpdateStart needs the view that Init creates. Tick
 * drives the timer. Rows and dialogs use the static methods, many of which reach the scene through
 * Instance and so need it to exist. Assets are loaded under TagName, by which UnloadResource
 * releases them.
 */
using System.Collections;
using static K7.Game.FixedStringAppStringFriend.ID;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// Friends, requests both ways, and the search for more. The scene has the lists and the dialogs that all tabs use.
/// </summary>
public sealed partial class AppSceneFriend : AppScene<AppSceneFriend>
{
    public const string TagName = "Friend";
    /// <summary>
    /// The label counts no further: 30 days and 300 days both show 30, with the text for longer
    /// times.
    /// </summary>
    public const int LonginDayOver = 30;
    public const int DigestCount = 3;
    /// <summary>
    /// Favorite.Of takes no more places than this.
    /// </summary>
    public const int FavoriteCount = 6;
    public const float SearchWaitSec = 2;
    public const int AskMax = 99;
    public const int WaitMax = 99;

    public const string MainPath = "Prefab/UI/Friend/Friend";
    public const string FriendItemPath = "Prefab/UI/Friend/Friend_List_Item";
    public const string AskItemPath = "Prefab/UI/Friend/Friend_Ask_Item";
    public const string WaitItemPath = "Prefab/UI/Friend/Friend_Wait_Item";
    public const string SearchItemPath = "Prefab/UI/Friend/Friend_Search_Item";
    public const string DialogConfirmPath = "Prefab/UI/Friend/DialogContM_ConfirmFriend";
    public const string DialogInputPath = "Prefab/UI/Friend/DialogContS_InputId";
    public const string DialogInfoPath = "Prefab/UI/Friend/DialogContW_FriendInfo";
    public const string DegreeItemPath = "Prefab/UI/Friend/DialogContW_FriendInfo_Item";
    public const string DialogSortPath = "Prefab/UI/Dialog/DialogContM_FilterBtn6";
    public const string SkillAssetPath = "ScriptableObject/Skill/SkillStar.asset";

    public static readonly string[] Path =
    [
        MainPath, FriendItemPath, AskItemPath, WaitItemPath, SearchItemPath, DialogConfirmPath, DialogInputPath, DialogInfoPath,
        DegreeItemPath, DialogSortPath, SkillAssetPath,
    ];

    private readonly FriendDataManager m_dataManager = new();
    /// <summary>
    /// The tab to open first, set by FromJump and read by Init.
    /// </summary>
    private ItemType m_type;
    private bool m_isChat;
    private FriendMain m_main = null!;
    /// <summary>
    /// Each of the four dialogs is null until it is first opened. Later calls hand the stored one
    /// to FriendDialog.Show.
    /// </summary>
    private FriendDialog.DialogError? m_dialogError;
    private FriendDialog.DialogCommon? m_dialogCommon;
    private FriendDialogConfirm? m_dialogConfirm;
    private FriendDialogInfo? m_dialogInfo;
    /// <summary>
    /// Finish is null while no timer runs. There is only one timer, so a new SetTimer replaces a
    /// running one.
    /// </summary>
    private (float Seconds, Action? Finish) m_timer;

    public delegate void DataDelegate(FriendData data, FriendScrollItem item);

    /// <summary>The lists, in the order of their tabs.</summary>
    public enum ItemType
    {
        Friend,
        Ask,
        Wait,
        Search,
    }

    /// <summary>What follows a dialog: the list is drawn anew, or all lists are fetched first.</summary>
    public enum EventType
    {
        Renew,
        RequestList,
    }

    public enum RequestType
    {
        Delete,
        Cancel,
        Deny,
        Agree,
        Request,
    }

    public static FriendDataManager DataManager => Instance!.m_dataManager;

    public LoadingRequestObject LoadingRequestObj { get; private set; } = null!;

    /// <summary>Steps the routine behind the loading indicator.</summary>
    public static void LoadingRequest(IEnumerator routine) => Instance!.LoadingRequestObj.LoadRequest(routine);

    /// <summary>
    /// Does nothing while the main view has no Item.
    /// </summary>
    public static void ResetAll() => Instance!.m_main.Item?.ResetScrollView();

    public static void OpenDialogProfile(FriendData.Card card) => StaticDialog.CardDetail_InOtherCard(
        card.id, card.lv, card.intimacy, card.ultimate, card.training, card.skillLvStar, card.skillLvAdlib);

    /// <summary>
    /// The dialog is stored before its Setup runs, so the field is up to date for whatever Setup
    /// sets off. The three methods after the next ones work alike, each with its own field.
    /// </summary>
    public static void OpenDialogError(string title, string text, Action? finishDel) =>
        FriendDialog.Show(Instance!.m_dialogError, FriendDialog.DialogError.CreateIn, dialog =>
            (Instance.m_dialogError = dialog).Setup(title, text, finishDel));

    public static void OpenDialogCommom(string title, string text, Action? finishDel) =>
        FriendDialog.Show(Instance!.m_dialogCommon, FriendDialog.DialogCommon.CreateIn, dialog =>
            (Instance.m_dialogCommon = dialog).Setup(title, text, finishDel));

    public static void OpenDialogConfirm(FriendData data, RequestType type) =>
        FriendDialog.Show(Instance!.m_dialogConfirm, FriendDialogConfirm.CreateIn, dialog =>
            (Instance.m_dialogConfirm = dialog).Setup(data, type));

    public static void OpenDialogInfo(FriendData data, ItemType type) =>
        FriendDialog.Show(Instance!.m_dialogInfo, FriendDialogInfo.CreateIn, dialog =>
            (Instance.m_dialogInfo = dialog).Setup(data, type));

    /// <summary>Says how long ago that was, in its largest unit.</summary>
    public static void SetLoginTimeLabel(Label label, DateTime date)
    {
        // The first arm that fits wins: 45 days give 30 with DayOver, 50 hours give 2 days, 90
        // minutes give 1 hour. Smaller units are dropped, not rounded. A date ahead of
        // AppUser.Date has negative parts, falls to the last arm and shows 0 minutes.
        var span = AppUser.Date - date;
        var (number, unit) = span switch
        {
            { Days: >= LonginDayOver } => (LonginDayOver, DayOver),
            { Days: >= 1 } => (span.Days, DayBefore),
            { Hours: >= 1 } => (span.Hours, HourBefore),
            _ => (Math.Max(0, span.Minutes), MinuteBefore),
        };
        // If this gives nothing visible, the number and the unit are written with a space between
        // them.
        var text = Sys.GetFixedString(label, number, SysString.GetFriend(unit));
        label.Text = string.IsNullOrWhiteSpace(text) ? $"{number} {SysString.GetFriend(unit)}" : text;
    }

    /// <summary>Calls back once, after the pause between two searches.</summary>
    public void SetTimer(Action finishDel) => m_timer = (SearchWaitSec, finishDel);

    /// <summary>
    /// Chat has no arm of its own: it opens the friends' tab, and m_isChat tells UpdateStart to
    /// pass the difference on to Play.
    /// </summary>
    public override void FromJump(ScreenType screen)
    {
        m_isChat = screen == ScreenType.Mypage_Friend_Chat;
        m_type = screen switch
        {
            ScreenType.Mypage_Friend_Search => ItemType.Search,
            ScreenType.Mypage_Friend_Request => ItemType.Ask,
            ScreenType.Mypage_Friend_Approval => ItemType.Wait,
            _ => ItemType.Friend,
        };
    }

    public override IEnumerator DownloadResource()
    {
        SysDownload.Download(Path, TagName);
        // The lists are filled when nothing covers the screen any more.
        foreach (var item in (string[])[FriendItemPath, AskItemPath, WaitItemPath, SearchItemPath])
            AppResourceManager.AssetManager?.WantEarly(item);
        // The icon of the player's own leader is fetched only if LobiManager is there, the first
        // favourite unit exists and its first card is found. A missing or empty list of units
        // simply skips it.
        if (LobiManager.Instance is not null && SysUser.Instance.u_deck_favorite is [var deck, ..]
            && SysUser.GetCardObject(deck.card_no_1) is { } leader)
            SysDownload.Download(SysPath.GetCardLobiIcon(leader.card_id), TagName);
        SysDownload.Download("ScriptableObject/Skill/SkillAdlib.asset", TagName);
        SysDownload.CreateInput(TagName);
        yield return null;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance!.AddBack(1);
        // Waited for before the view is built and the title bar is filled, as these come after it
        // and the title bar reads its texts through GetFriend.
        yield return SysString.LoadCategory(SysString.Category_AppSceneFriend);
        LoadingRequestObj = new SceneObject("LoadingRequest", Object).AddComponent<LoadingRequestObject>();
        // Created under the same tag as the downloads. Setup needs m_type, so a tab chosen later
        // than this has no effect here.
        m_main = AppUIManager.CreateInstance(MainPath, App.UI.Main, TagName).GetComponent<FriendMain>()!;
        m_main.Setup(m_type);
        StaticMenu.Instance.SetTitleBarText(
            SysString.GetFriend(Fr_Title01), SysString.GetFriend(Fr_Title01_FlowText01),
            SysString.GetFriend(Fr_Title01_FlowText02), SysString.GetFriend(Fr_Title01_FlowText03));
        StaticMenu.SetLeaving(m_main.Out);
        yield return null;
    }

    public override void UpdateStart() => m_main.Play(m_isChat);

    public override void UnloadResource()
    {
        // Goes by tag, so what is loaded for this screen has to carry TagName to be released here.
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(SysString.Category_AppSceneFriend);
    }

    protected override void Tick()
    {
        // Time is taken off only while an action is set. With 2 seconds to wait and frames of half
        // a second, the fourth frame calls back.
        if (m_timer.Finish is not { } finish || (m_timer.Seconds -= AppTime.deltaTime) > 0)
            return;
        // Cleared before the call, so that the action can set a new timer. Cleared afterwards,
        // that new timer would be lost.
        m_timer = default;
        finish();
    }

    /// <summary>A part of the screen that comes and goes. It leaves the blocking of touches to the screen.</summary>
    public sealed class AnimatorObject : CommonAnimatorObject
    {
        public void In(Action? finish = null) => In(finish, false, false);

        public void Out(Action? finish = null) => Out(finish, false, false);

        public void On(Action? finish = null) => On(finish, false, false);

        public void Off(Action? finish = null) => Off(finish, false, false);
    }
}
