/*
 * Drives one visit to the title list. onAwake adds the announcer, which DownloadResource and Init
 * then use, so it must come before both. DownloadResource fetches the prefabs, the music and the
 * first plates; Init loads the texts, builds the screen and wires it. UpdateStart sets that screen
 * going, and once it stands it calls back Welcome for the help and any announcement.
 */
using System.Collections;
using K7.Engine.Graphics;
using Category = K7.Game.FixedStringAppCategory.ID;
using TextId = K7.Game.FixedStringAppStringTitleList.ID;

namespace K7.Game;

/// <summary>The list of all titles, where the player takes their rewards and chooses two to wear.</summary>
public sealed class AppSceneMenuTitleList : MenuScene<AppSceneMenuTitleList>
{
    public const string TagName = "TitleList";
    public const string PathMain = "Prefab/UI/Menu/Menu_TitleList";
    public const string PathItem = "Prefab/UI/Menu/Menu_TitleList_Item";
    public const string PathConfirm = "Prefab/UI/Menu/DialogContM_ConfirmTitle";

    private MenuTitleListMain m_main = null!;
    private MenuTitleAnnounceManager m_announcer = null!;

    public MenuTitleListTutorialSub tutorialSub { get; } = new(TagName);

    protected override string Tag => TagName;

    protected override Category[] Texts { get; } =
    [
        Category.D_Title, Category.D_TitleText, Category.TitleList, Category.D_Music, Category.D_MusicDetail,
        Category.D_MusicSummary, Category.Present, Category.Event, Category.D_Event,
    ];

    /// <summary>A title's plate, or the blank one of those that aren't earned, which also stands in for a missing file.</summary>
    public static Texture? Plate(int titleId) =>
        AppResourceManager.Load<Texture>(
            SysPath.GetTitle(AppResourceManager.IsDownloaded(SysPath.GetTitle(titleId)) ? titleId : 0), TagName);

    public override IEnumerator DownloadResource()
    {
        SysDownload.Download([PathMain, PathItem, PathConfirm], TagName);
        AppBgmManager.MusicDownload();
        tutorialSub.Download();
        m_announcer.Download(TagName);
        yield return null;
        // Plate 0 is the blank one that Plate falls back on, so it has to be here before any title
        // is drawn. OfType drops an id that is null: with 12 worn first and nothing second, plates
        // 0 and 12 are fetched.
        int?[] plates = [0, SysUser.Instance.title_id, SysUser.Instance.title_id2];
        SysDownload.Download(plates.OfType<int>().Select(SysPath.GetTitle), TagName);
        yield return null;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.AddBack(1);
        Object.AddComponent<MenuTitleListManager>();
        Object.AddComponent<MenuTitleListDataManager>();
        yield return m_announcer.LoadString();
        yield return LoadTexts();
        tutorialSub.Init();
        StaticMenu.Instance?.SetTitleBarText(
            SysString.GetTitleList(TextId.Tl_Title01), SysString.GetTitleList(TextId.Tl_Title01_FlowText01),
            SysString.GetTitleList(TextId.Tl_Title01_FlowText02), SysString.GetTitleList(TextId.Tl_Title01_FlowText03));
        // The order counts: OnAwake sets up the tab, the filter and the list, and a frame later
        // Create makes the dialogs and wires the buttons to them.
        m_main = CreateScreen<MenuTitleListMain>(PathMain);
        MenuScreen.SetLeaving(m_main.Out);
        m_main.OnAwake();
        yield return null;
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11);
        m_main.Create();
    }

    /// <summary>
    /// Needs Init to have run to its end, since m_main and its dialogs are made there.
    /// </summary>
    public override void UpdateStart() => m_main.OnStart();

    public override void UnloadResource()
    {
        base.UnloadResource();
        // The counterpart of LoadString in Init.
        m_announcer.UnLoadString();
    }

    /// <summary>The screen stands: its help, if that is due, and then a title that the player hasn't heard of.</summary>
    internal void Welcome() => tutorialSub.In(() => m_announcer.Announce(() => { }, null, TagName));

    protected override void onAwake() => m_announcer = Object.AddComponent<MenuTitleAnnounceManager>();
}
