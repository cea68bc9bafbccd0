/*
 * Loads, builds and tears down the screen on which a show is cast. The arguments of the screen
 * before become SceneData, and Detour names Acting_Main instead when there is none or its show has
 * no master row. DownloadResource fetches what Init then builds: the background, the music, the
 * main prefab and the manager's data, which has to be complete before Main.Create reads it.
 * UpdateStart lets the finished screen slide in. Resources are loaded under TagName, and
 * UnloadResource gives them back by that tag.
 */
using System.Collections;
using static K7.Game.FixedStringAppStringShowUnitSel.ID;
using Category = K7.Game.FixedStringAppCategory.ID;
using ScreenType = K7.Game.AppScreen.ScreenType;
using Templates = K7.Game.SysPath.Prefab.UI.ShowUnitSel;

namespace K7.Game;

/// <summary>The scene in which a show is cast and started, and to which it returns.</summary>
public sealed class AppScenePerformanceUnitSel : AppScene<AppScenePerformanceUnitSel>
{
    public const string TagName = "PerformanceUnitSel";
    public const string PathMain = Templates.Path_ShowUnitSel;
    public const string PathCastItem = Templates.Path_DialogContL_Cast_Item;
    public const string PathSynopsisItem = Templates.Path_DialogContL_Synopsis_Item;
    public const string PathCardIcon = SysPath.Prefab.UI.CardIcon.Path_CardIcon;

    public static readonly string[] Paths = [PathMain, PathCastItem, PathSynopsisItem, PathCardIcon];

    public static readonly Category[] StringCategory =
    [
        Category.ShowUnitSel, Category.D_Theater, Category.D_TheaterTitle, Category.D_CastTitle, Category.D_CastText,
        Category.Event, Category.D_Event,
    ];

    private readonly AppPreGBg m_appPreGBg = new();
    private string? m_cueCheetBgm;

    /// <summary>Nothing when a link has led here, which names no show.</summary>
    public PerformanceUnitSelSceneData? SceneData { get; private set; }

    public PerformanceUnitSelMain Main { get; private set; } = null!;

    public PerformanceUnitSelTutorialSub TutorialSub { get; private set; } = null!;

    /// <summary>
    /// DownloadResource and Init use SceneData without a null check, so they lean on this having
    /// been asked. A program without a row isn't caught here; it goes on as a null program.
    /// </summary>
    public override ScreenType? Detour =>
        SceneData is null || SysMaster.GetProgramTheaterObject_02(SceneData.theaterId) is null ? ScreenType.Acting_Main : null;

    /// <summary>
    /// Missing arguments still give a SceneData, with 1 for program and show.
    /// </summary>
    public override void FromNext(ScreenType screen, Dictionary<string, object?>? args) => SceneData = new(args);

    public override IEnumerator DownloadResource()
    {
        AppBgmManager.MusicDownload();
        yield return m_appPreGBg.DownloadPreBg(SceneData!.programId, TagName);
        m_appPreGBg.Want(AppPreGBg.BgType.Performance);
        SysDownload.Download(Paths, TagName);
        // Fetches the first reward alone, the one that the main screen's reward dialog shows. No
        // response, no first clear and an empty list all fail the pattern.
        if (SceneData.response?.theater_first_clear?.item_event_info is [var reward, ..])
            SysDownload.CreateReward(reward.type, reward.num, reward.option_id, TagName);
        SysDownload.DialogMemberChangeAlbum(TagName);
        yield return new PerformanceDataManager(SceneData.theaterId, null, TagName).Download.BGM(name => m_cueCheetBgm = name);
        TutorialSub.DownloadResource();
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.AddBack(1);
        yield return SysString.LoadCategory(StringCategory);
        // The title bar is written from the categories loaded just above, so it has to wait for
        // them.
        initMenu();

        m_appPreGBg.CreateInstancePrepBg(AppPreGBg.BgType.Performance, TagName);
        // The scene has its own background, so the menu's is hidden until UnloadResource.
        StaticMenu.Instance?.BgOff();
        yield return null;
        if (!string.IsNullOrEmpty(m_cueCheetBgm))
            AppBgmManager.PlayStart(m_cueCheetBgm);

        Main = AppUIManager.CreateInstance(PathMain, App.UI.Main, TagName).GetComponent<PerformanceUnitSelMain>()!;
        yield return null;
        TutorialSub.Init();
        // Main.Create reads the icon prefab, Data and the ticket from the manager, so both calls
        // have to come before it.
        var manager = PerformanceUnitSelManager.Instance!;
        manager.CreatePrefab(TagName);
        manager.CreateMasterData(SceneData!.programId, SceneData.theaterId);
        Main.Create();
    }

    public override void UpdateStart() => Main.onStart();

    public override void UnloadResource()
    {
        StaticMenu.Instance?.BgOn();
        AppBgmManager.PlayStop(m_cueCheetBgm ?? "");
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(StringCategory);
    }

    /// <summary>
    /// TutorialSub and the manager have to exist before DownloadResource and Init, which use them.
    /// </summary>
    protected override void onAwake()
    {
        Object.AddComponent<PerformanceUnitSelManager>();
        TutorialSub = new(TagName);
    }

    private void initMenu()
    {
        if (StaticMenu.Instance is not { } menu)
            return;
        // A show without an event gives null, fails the pattern and gets title 01, as does an
        // event whose flag is 1.
        var (title, first, second, third) = SysMaster.GetEventObject(SceneData!.programId) is { event_ed_flag: not 1 }
            ? (Sh_Title02, Sh_Title02_FlowText01, Sh_Title02_FlowText02, Sh_Title02_FlowText03)
            : (Sh_Title01, Sh_Title01_FlowText01, Sh_Title01_FlowText02, Sh_Title01_FlowText03);
        menu.SetTitleBarText(SysString.GetShowUnitSel(title), SysString.GetShowUnitSel(first), SysString.GetShowUnitSel(second),
            SysString.GetShowUnitSel(third));
        // Both ways out go on when UIOut reports its end. Main is read at the press, as Init sets
        // it only after this method has run.
        menu.SetBeginDelegate(() => Main.UIOut(menu.Finish));
        menu.SetPageTop(() => Main.UIOut(() => AppSceneManager.Next(AppScreen.ScreenType.Acting_Main)));
    }
}
