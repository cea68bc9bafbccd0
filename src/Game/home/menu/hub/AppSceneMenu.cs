/*
 * Runs the menu's hub: it queues the files, builds the MenuMain screen and opens the dialogs that
 * the screen's buttons ask for. DownloadResource has to run before the options dialog is made, as
 * it also works out which title screens are on offer. Init creates MenuMain, which UpdateStart
 * then animates in. The In methods keep their dialogs in fields, so a second opening shows the
 * same object again.
 */
using System.Collections;
using static K7.Game.UIDialog;
using MenuId = K7.Game.FixedStringAppStringMenu.ID;
using OptionId = K7.Game.FixedStringAppStringOption.ID;

namespace K7.Game;

/// <summary>The scene of the menu's hub, with the dialogs that open over it. Each is made when it is first asked for.</summary>
public sealed class AppSceneMenu : MenuScene<AppSceneMenu>
{
    public const string TagName = "Menu";
    public const string PathTitleScreenScroll = "Prefab/UI/Menu/DialogContW_TitleScreen_Scroll";
    public const string PathTitleScreenItem = "Prefab/UI/Menu/DialogContW_TitleScreen_Item";
    public const string PathVolume = "ScriptableObject/Menu/Option/Volume";

    private const string PathMenu = "Prefab/UI/Menu/Menu";
    private const string PathOption = "Prefab/UI/Menu/DialogContW_Option";

    // How a title screen is had.
    private const int FromTheStart = 1, ByTheStory = 2;

    /// <summary>
    /// Filled in DownloadResource, and handed to the options dialog when InOption first builds it.
    /// </summary>
    private List<int> m_titleScreenIdList = [];
    private MenuMain m_menuMain = null!;
    private UIDialog? m_supportDialog, m_optionDialog, m_titleBackDialog, m_webViewDialog, m_allIsHereDialog;
    private DialogContWOptionMain m_optionMain = null!;
    private TitleDialogMovieDownload? m_dialogMovieDownload;
    private TitleDialogCacheClear? m_dialogCacheClear;

    /// <summary>The opening movie's size as a text; nothing until the asset server has told it.</summary>
    public static string? MaxSize => TitleMenuMain.MaxSize;

    /// <summary>Runs the routines that build dialogs over several frames.</summary>
    public LoadingRequestObject LoadingRequestObj { get; private set; } = null!;

    protected override string Tag => TagName;

    protected override FixedStringAppCategory.ID[] Texts => SysString.Category_AppSceneMenu;

    public static void SetTitleBar() => StaticMenu.Instance?.SetTitleBarText(
        SysString.GetMenu(MenuId.Mn_Title01), SysString.GetMenu(MenuId.Mn_Title01_FlowText01),
        SysString.GetMenu(MenuId.Mn_Title01_FlowText02), SysString.GetMenu(MenuId.Mn_Title01_FlowText03));

    /// <summary>
    /// The movie scene is told through NextScreenKey to go on to Menu_Top, which brings the player
    /// back to the hub.
    /// </summary>
    public static void nextMovie() => AppSceneManager.Next(
        AppScreen.ScreenType.Menu_Movie_Game,
        new KeyValuePair<string, object?>(AppSceneMovie.NextScreenKey, AppScreen.ScreenType.Menu_Top));

    public override IEnumerator DownloadResource()
    {
        SysDownload.Download(
            [PathMenu, PathOption, "Prefab/UI/Menu/DialogContW_Support", "Prefab/UI/Menu/DialogContL_Contact"], Tag);
        SysDownload.Download(SysSound.GetBasicBgm(), Tag);
        SysDownload.Download(SysSound.GetVolumeVoice(), Tag);
        // The icon is fetched only if the lobi manager exists, the player has a favourite deck and
        // its first card is found; otherwise this step is skipped.
        if (LobiManager.Instance is not null && SysUser.Instance.u_deck_favorite is [var deck, ..]
            && SysUser.GetCardObject(deck.card_no_1) is { } favorite)
            SysDownload.Download(SysPath.GetCardLobiIcon(favorite.card_id), Tag);
        AppBgmManager.MusicDownload();
        SysDownload.Download([PathTitleScreenScroll, PathTitleScreenItem, PathVolume], Tag);
        // Rows are kept by IsOffered, and a missing table counts as empty. The ids serve twice:
        // for the downloads on the next line and for the options dialog later.
        m_titleScreenIdList = [.. (SysMaster.Instance.m_option_background ?? []).Where(IsOffered).Select(row => row.prefab_id)];
        SysDownload.Download(m_titleScreenIdList.Select(SysPath.GetTitleScreen), Tag);
        yield return null;
    }

    public override IEnumerator Init()
    {
        // There can be one only: when the hub follows itself, the old one's has gone by now.
        Object.AddComponent<DownloadAllManager>();
        StaticMenu.Instance!.AddBack(0);
        LobiManager.UpdateLobiIcon();
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11);
        yield return LoadTexts();
        // The dialogs for clearing the cache and for the movie download are built through this
        // object, so it has to exist before a button can open them.
        LoadingRequestObj = new SceneObject("LoadingRequest", Object).AddComponent<LoadingRequestObject>();
        // The texts are loaded by now, which matters because MenuMain.OnAwake sets the title bar
        // from them.
        m_menuMain = CreateScreen<MenuMain>(PathMenu);
        m_menuMain.OnAwake();
        new GetMovieSize().MovieSize();
        yield return null;
    }

    public override void UpdateStart() => m_menuMain.OnStart();

    public override void UnloadResource()
    {
        base.UnloadResource();
        // The volume voice's cue sheet is removed by name here, in addition to what the base class
        // unloads.
        AppCueSheetManager.removeCueSheet(SysSound.GetVolumeVoice().cueSheetName);
    }

    /// <summary>
    /// Opens the options, building the dialog on the first call only. Cancel closes the dialog and
    /// then has CanselOptionValue run once it is out. OK works the other way round: SetOptionValue
    /// runs first, and the dialog closes when that calls back.
    /// </summary>
    public void InOption()
    {
        if (m_optionDialog is null)
        {
            m_optionDialog = UIDialogManager.Create(
                Window.Wide, Icon.None, "", PathOption, Button.S_Ne_Po,
                ButtonLabel.Cancel, _ => m_optionDialog!.Out(_ => m_optionMain.CanselOptionValue()),
                ButtonLabel.Ok, _ => m_optionMain.SetOptionValue(() => m_optionDialog!.Out()), App.UI.Front, Tag);
            // The button handlers above read m_optionMain when they are pressed, so it may be
            // assigned after the dialog is created.
            m_optionMain = m_optionDialog.ui!.GetComponent<DialogContWOptionMain>()!;
            m_optionMain.OnAwake(m_titleScreenIdList);
            // The dialog is created with an empty title, so the title's object is hidden.
            m_optionDialog.title?.Object.SetActive(false);
        }
        m_optionDialog.In();
        // Runs at each opening, not just the first, so that a kept dialog is set up anew.
        m_optionMain.OnInit();
    }

    public void InSupport() => (m_supportDialog ??= UIDialogManager.CreateSupport(null, App.UI.Front, Tag)).In();

    /// <summary>
    /// The OK button is bound to onOk when the dialog is first made, and later calls reuse that
    /// binding. Callers should therefore pass an action that means the same each time, as MenuMain
    /// does with jumpTop. It runs after the dialog has closed.
    /// </summary>
    public void InTitleBack(Action? onOk) => (m_titleBackDialog ??= UIDialogManager.CreateSimple_Ne_Po(
        Icon.Caution, SysString.GetOption(OptionId.Op_Dialog_Title06), SysString.GetOption(OptionId.Op_Dialog_Text06),
        ButtonLabel.Cancel, _ => m_titleBackDialog!.Out(), ButtonLabel.Ok, _ => m_titleBackDialog!.Out(_ => onOk?.Invoke()),
        App.UI.Fore, Tag)).In();

    /// <summary>There is nothing left to download.</summary>
    public void InAllIsHere() => (m_allIsHereDialog ??= UIDialogManager.CreateSimple_Close(
        Icon.Info, SysString.GetMenu(MenuId.Mn_Btn_Download), SysString.GetMenu(MenuId.Mn_AllIsHere),
        _ => m_allIsHereDialog!.Out(), App.UI.Fore, Tag)).In();

    public void InHelpDialog() =>
        UIDialogSupport.ShowPage(
            m_webViewDialog ??= UIDialogManager.CreateWebView(null, AppWebViewManager.webViewType.Help, Tag));

    /// <summary>
    /// Show is given the kept dialog, or null at first, with a way to build one and a setter that
    /// stores it in the field for the next call.
    /// </summary>
    public void InCacheClearDialog() => TitleDialog.Show(
        m_dialogCacheClear, made => TitleDialogCacheClear.CreateIn(LoadingRequestObj, Tag, made),
        dialog => m_dialogCacheClear = dialog);

    public void InMovieDialog()
    {
        // A movie that is already on the device starts without a question. Otherwise the download
        // dialog opens, and nextMovie is set as its NextDel so that the movie can follow.
        if (AppResourceManager.IsDownloaded(AppSceneMovie.MoviePath))
            nextMovie();
        else
            TitleDialog.Show(
                m_dialogMovieDownload, made => TitleDialogMovieDownload.CreateIn(LoadingRequestObj, Tag, MaxSize, made),
                dialog => (m_dialogMovieDownload, dialog.NextDel) = (dialog, nextMovie));
    }

    /// <summary>
    /// A screen had from the start is on offer to everyone. One had by the story needs a cleared
    /// section at or above option_id1: with 12 there, a player at 12 gets it and one at 11 doesn't.
    /// Rows with another get_type are left out.
    /// </summary>
    private static bool IsOffered(MOptionBackgroundObject screen) =>
        screen.get_type == FromTheStart
        || screen.get_type == ByTheStory && SysUser.Instance.clear_section_id >= screen.option_id1;
}
