/*
 * Runs the screen on which the player picks a past event to play again. FromNext keeps the id of
 * the event the player came from, DownloadResource fetches the prefabs and each offered event's
 * pictures, Init builds the main view, and UpdateStart fills it. onAwake has to run first, because
 * the later steps use the two helper components it adds. Everything is loaded under TagName, so
 * that UnloadResource can release it in one go.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>The past events that can be played once more, of which the player chooses one.</summary>
public sealed class AppSceneRevivalEventSelect : AppScene<AppSceneRevivalEventSelect>
{
    public const string TagName = "RevivalEventSelect";
    public const string REVIVAL_EVENT_SELECT_PREFAB = "Prefab/UI/RevivalEventSel/RevivalEventSel.prefab";
    public const string REVIVAL_EVENT_SELECT_ITEM_PREFAB = "Prefab/UI/RevivalEventSel/RevivalEventSel_Item.prefab";
    public const string REVIVAL_EVENT_SELECT_GETMEMBER = "Prefab/UI/RevivalEventSel/DialogContL_ConfirmGetMember.prefab";
    public const string ZUROD_IMG_PATH = Guide.PathNavigator;
    public const string BANNER03_IMG = "Img/Banner03/Banner03_{0:000}.png";
    public const string BANNER03_IMG_DEFAULT = "Img/Banner03/Banner03_000.png";

    /// <summary>
    /// SceneNext writes the event id under this key and FromNext reads it back, so both must use
    /// the same one.
    /// </summary>
    private const string argsKeyName01 = "event_id";

    private static readonly Category[] Texts = [Category.RevivalEventSel, Category.Event, Category.D_Event];

    private RevivalEventSelectMain m_revivalEventSelectMain = null!;
    private MenuTitleAnnounceManager m_announce = null!;
    private RevivalEventSelectDialogManager m_dialogs = null!;

    /// <summary>The offer that all these events belong to.</summary>
    public int eventRevivalId { get; set; }

    /// <summary>The event that the player comes from, which can't be chosen.</summary>
    public int selectEventId { get; private set; }

    public static void SceneNext(int eventId) => AppSceneManager.Next(
        AppScreen.ScreenType.Mypage_RevivalEventSelect, new KeyValuePair<string, object?>(argsKeyName01, eventId));

    /// <summary>
    /// The picture number is the event's event_resource_no, not its id: resource 7 gives
    /// Banner03_007.png. An id without a master row gets the default banner, which DownloadResource
    /// fetches as well.
    /// </summary>
    public static string BannerOf(int eventId) => SysMaster.GetEventObjectPassEventId(eventId) is { } shown
        ? SysString.Format(BANNER03_IMG, shown.event_resource_no)
        : BANNER03_IMG_DEFAULT;

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args) =>
        selectEventId = EventScreen.Argument(args, argsKeyName01);

    public override IEnumerator DownloadResource()
    {
        m_announce.Download(TagName);
        SysDownload.Download(
        [
            REVIVAL_EVENT_SELECT_PREFAB, REVIVAL_EVENT_SELECT_ITEM_PREFAB, REVIVAL_EVENT_SELECT_GETMEMBER, ZUROD_IMG_PATH,
            BANNER03_IMG_DEFAULT,
        ], TagName);
        // Banners go through BannerOf here and in the list items, so the path fetched is the path
        // loaded later.
        foreach (var revival in RevivalOffer.All)
        {
            SysDownload.Download(BannerOf(revival.event_id), TagName);
            UIDialogRewardList.DownloadResource(revival.event_id, TagName);
        }
        m_dialogs.SubTutorialDownload();
        yield return null;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.AddBack(0);
        // The texts have to be loaded before UpdateStart, since the main view writes titles and
        // filter names from them.
        yield return SysString.LoadCategory(Texts);
        yield return m_announce.LoadString();
        m_revivalEventSelectMain = AppUIManager.CreateInstance(REVIVAL_EVENT_SELECT_PREFAB, App.UI.Main, TagName)
            .GetComponent<RevivalEventSelectMain>()!;
        m_dialogs.SubTutorialInit();
    }

    public override void UpdateStart() => m_revivalEventSelectMain.Initialize();

    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(TagName);
        m_announce.UnLoadString();
        SysString.UnloadCategory(Texts);
    }

    /// <summary>
    /// List items call this before they move to the event's top; finishDel runs when the closing
    /// animation has ended.
    /// </summary>
    public void EndAnimation(Action finishDel) => m_revivalEventSelectMain.EndAnimation(finishDel);

    protected override void onAwake()
    {
        m_announce = Object.AddComponent<MenuTitleAnnounceManager>();
        m_dialogs = Object.AddComponent<RevivalEventSelectDialogManager>();
    }
}
