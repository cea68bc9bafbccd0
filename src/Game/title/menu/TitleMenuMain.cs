/*
 * Builds the title's menu and wires its buttons to other dialogs, a web page and the movie scene.
 * Begin also starts the query for the movie's size, whose answer lands in MaxSize some time later.
 * The two choices about downloads pass through AfterTutorial, while the others are open to a
 * player in the tutorial as well. Dialogs are kept in fields and handed back to Show, or brought
 * in again, at the next tap.
 */
namespace K7.Game;

/// <summary>The title's menu: clear or complete the downloads, watch the movie, visit the community, ask for support.</summary>
public sealed class TitleMenuMain : TitleDialog
{
    private static readonly PerGame<string?> s_maxSize = new();

    [Authored] private CommonButton m_btnCacheClear = null!;
    [Authored] private CommonButton m_btnMovie = null!;
    [Authored] private CommonButton m_btnTwitter = null!;
    [Authored] private CommonButton m_btnSupport = null!;
    [Authored] private CommonButton m_btnAll = null!;
    private TitleDialogCacheClear? m_dialogCacheClear;
    private TitleDialogMovieDownload? m_dialogMovieDownload;
    private UIDialog? m_dialogSupport;

    /// <summary>The movie's size as a text; nothing until the asset server has told it.</summary>
    public static string? MaxSize { get => s_maxSize.Value; set => s_maxSize.Value = value; }

    /// <summary>
    /// Looked up at each use, so it belongs to the title scene of that moment. It needs a living
    /// scene: without an Instance it throws.
    /// </summary>
    private static LoadingRequestObject Host => AppSceneTitle.Instance!.LoadingRequestObj;

    public static void CreateIn(Action<TitleMenuMain> del, Action? finishDel) => AppSceneTitle.LoadingRequest(Build(
        () => CreateDialog(
            UIDialog.Window.Middle, UIDialog.Icon.None, UIDialog.Button.S_Mi,
            SysString.GetTitle(FixedStringAppStringTitle.ID.Title_Menu),
            "Prefab/UI/Title/DialogContS_TitleMenu.prefab", App.UI.Front),
        (menu, dialog) => menu.SetDialogClose(dialog, finishDel), del));

    protected override void Begin()
    {
        m_btnCacheClear.SetDelegate(_ => onCacheClear());
        m_btnMovie.SetDelegate(_ => onMovie());
        m_btnSupport.SetDelegate(_ => onSupport());
        m_btnAll.SetDelegate(_ => OnDownloadAll());
        m_btnTwitter.SetDelegate(_ => PluginManager.OpenUrl(App.FacebookURL));
        // onMovie reads MaxSize at the tap and doesn't wait for this. A tap that comes first
        // passes on an earlier answer or null, and the download dialog then falls back on its own
        // constants.
        new GetMovieSize().MovieSize();
    }

    /// <summary>
    /// AppSceneMovie.FromNext finds the way back under this key, and MovieMain follows it when the
    /// movie ends or is skipped.
    /// </summary>
    private static void GoMovie() => AppSceneManager.Next(
        AppScreen.ScreenType.Title_Movie_Game,
        new KeyValuePair<string, object?>(AppSceneMovie.NextScreenKey, AppScreen.ScreenType.Title_Top));

    /// <summary>
    /// Before the tutorial is done the choice is dropped, not put off: the player sees an error
    /// dialog and has to tap again later.
    /// </summary>
    private static void AfterTutorial(Action choice)
    {
        if (SysUser.TutorialClear)
            choice();
        else
            AppSceneTitle.OpenDialogError(
                SysString.Error, SysString.GetTitle(FixedStringAppStringTitle.ID.Ti_Dialog_Text06), null);
    }

    // With nothing left to fetch it leads home, which is no place for a player in the tutorial.
    private static void OnDownloadAll() =>
        AfterTutorial(() => DownloadAllManager.Instance!.InAllCheckDialog(AppSceneTitle.TagName));

    private void onCacheClear() => AfterTutorial(() => Show(
        m_dialogCacheClear, del => TitleDialogCacheClear.CreateIn(Host, AppSceneTitle.TagName, del),
        dialog => m_dialogCacheClear = dialog));

    private void onMovie()
    {
        // MovieMain moves the tutorial on to Story_Episode_1 when this value is 2 and the step is
        // Title_Prologue_1. Setting 0 first keeps a viewing from the menu from changing the
        // player's step.
        AppGlobalManager.SetInt(AppSceneTitle.KEY_IsTutorialMovie, 0);
        if (AppResourceManager.IsDownloaded(AppSceneMovie.MoviePath))
            GoMovie();
        else
            Show(m_dialogMovieDownload, del => TitleDialogMovieDownload.CreateIn(Host, AppSceneTitle.TagName, MaxSize, del),
                dialog => (m_dialogMovieDownload, dialog.NextDel) = (dialog, GoMovie));
    }

    private void onSupport() =>
        (m_dialogSupport ??= UIDialogManager.CreateSupport(null, App.UI.Fore, AppSceneTitle.TagName)).In();
}
