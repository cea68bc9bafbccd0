/*
 * Creates the jukebox's dialogs on demand and connects them to the music data and the sound
 * manager. A dialog is built with ??= and reused, so its button handlers read the callbacks from
 * fields that the next opening replaces. The place dialog opens the picker on top of itself, and
 * the picked id goes back through the register callback. Results are handed on after the closing
 * dialog is out.
 */
using FilterType = K7.Game.MenuJukeboxMain.FilterType;
using TextId = K7.Game.FixedStringAppStringJukebox.ID;

namespace K7.Game;

/// <summary>
/// The jukebox's five dialogs. Each is made when it is first opened; what differs later goes through the fields.
/// </summary>
public sealed class MenuJukeboxDialogManager : MonoSingleton<MenuJukeboxDialogManager>
{
    public const string PathInfo = "Prefab/UI/Menu/DialogContW_MusicInfo";
    public const string PathSlots = "Prefab/UI/Menu/DialogContL_SetMusic";
    public const string PathPicker = "Prefab/UI/Menu/DialogContW_MusicList_Scroll";

    private const string Tag = AppSceneMenuJukebox.TagName;

    private ThreeChoices<FilterType>? m_appDialogMusicFilter;
    private UIDialog? m_appDialogMusicInfo;
    private UIDialogSimple? m_appDialogMusicDownload;
    private UIDialog? m_appDialogSetMusic;
    private UIDialog? m_appDialogMusicListScroll;
    /// <summary>
    /// Handlers given to a dialog at its creation stay for good, so they call through these fields.
    /// Each opening must set its fields before the player can tap.
    /// </summary>
    private Action? m_downloadAction;
    private Action? m_downloadCancelAction;
    private Action? m_registeredAction;
    private Action<int>? m_registerAction;

    private static MenuJukeboxDataManager Data => MenuJukeboxDataManager.Instance!;

    private static MenuJukeboxSoundManager Sound => MenuJukeboxSoundManager.Instance!;

    public void InDialogMusicFilter(Action rebuildList, Action updateLabel)
    {
        m_appDialogMusicFilter ??= new(
            SysString.GetJukebox(TextId.Jb_Dialog_Title05), FixedStringAppStringCmn.ID.DispCondition,
            [FilterType.Vocal, FilterType.Bgm, FilterType.All], MenuJukeboxSortBtn.NameOf, Tag);
        m_appDialogMusicFilter.In(Data.FilterBtn6Value, filter =>
        {
            // The two callbacks get no argument, so the new filter is put into Data before they
            // run.
            Data.FilterBtn6Value = filter;
            rebuildList();
            updateLabel();
        });
    }

    public void InDialogMusicInfo(int musicId, int detailId)
    {
        // The handler names the field and not a local, because the dialog doesn't exist yet while
        // its own handler is being written. The field is filled by the time of a tap.
        m_appDialogMusicInfo ??= Named("DialogMusicInfo", UIDialogManager.Create(
            UIDialog.Window.Wide, UIDialog.Icon.None, SysString.GetJukebox(TextId.Jb_Dialog_Title01), PathInfo,
            UIDialog.Button.L_Mi, SysString.Close, _ => m_appDialogMusicInfo!.Out(), App.UI.Front, Tag));
        // The content is kept between openings, so jacket and text are both replaced before the
        // dialog comes in.
        var content = m_appDialogMusicInfo.ui!.GetComponent<DialogContWMusicInfoMain>()!;
        content.SetTexture(musicId);
        content.SetLabel(detailId);
        m_appDialogMusicInfo.In();
        content.Refresh();
    }

    /// <summary>Stays open while the files come. Cancel holds then, too: the piece doesn't play afterwards.</summary>
    /// <param name="download">Fetches the piece, and tells whether that failed.</param>
    /// <param name="cancel">Runs when nothing will play.</param>
    public void InDialogMusicDownload(int musicId, Action<int, Action<bool>> download, Action? cancel, Action<int> play)
    {
        var dialog = m_appDialogMusicDownload ??= Named("DialogMusicDownload", UIDialogManager.CreateSimple(
            UIDialog.Window.Middle, UIDialog.Icon.None, SysString.GetJukebox(TextId.Jb_Dialog_Title04), "",
            UIDialog.Button.L_Ne_Po,
            SysString.Cancel, _ => m_downloadCancelAction?.Invoke(), null, null, SysString.OK, _ => m_downloadAction?.Invoke(),
            App.UI.Overlay, Tag));
        // Belongs to this opening alone, as the lambdas below capture it. If piece 7 is cancelled
        // while it loads and piece 9 is then opened, the late answer for 7 finds its own flag
        // false and leaves the dialog for 9 alone.
        var isWanted = true;
        m_downloadCancelAction = () => Close(cancel);
        m_downloadAction = () =>
        {
            // OK is switched off before the download starts, so a second tap can't start it again.
            // Cancel stays usable.
            dialog.button.EnableRight(false);
            // An error ends like a cancel. Otherwise play gets the id, but only after the dialog
            // has closed.
            download(musicId, isError => Close(isError ? cancel : () => play(musicId)));
        };
        dialog.Text = SysString.Format(
            SysString.GetJukebox(TextId.Jb_Dialog_Text01), SysString.GetD_Music(Data.MusicList[musicId].Row.music_name_id));
        // An earlier opening may have left OK switched off, since the dialog is reused.
        dialog.button.EnableRight(true);
        dialog.In();

        // The first caller wins, be it Cancel or the end of the download; later calls do nothing.
        // So either cancel or play runs, never both.
        void Close(Action? then)
        {
            if (isWanted)
                dialog.Out(_ => then?.Invoke());
            isWanted = false;
        }
    }

    public void InDialogSetMusic(Action registered)
    {
        // Replaced at each opening, as the handler made in CreateSlots looks the field up when OK
        // has closed the dialog.
        m_registeredAction = registered;
        m_appDialogSetMusic ??= CreateSlots();
        // The places are redrawn at each opening, since the list may have changed since the
        // content was last shown.
        m_appDialogSetMusic.ui!.GetComponent<DialogContLSetMusicMain>()!.SetJacket();
        m_appDialogSetMusic.In();
    }

    /// <summary>It keeps the last choice, so the same piece is quickly put into another place.</summary>
    public void InDialogMusicListScroll(Action<int> register)
    {
        m_registerAction = register;
        m_appDialogMusicListScroll ??= CreatePicker();
        m_appDialogMusicListScroll.In();
        // Fills the cells anew, so that the dimming and the numbers follow the current places.
        Picker.OnFilter();
    }

    private DialogContWMusicListScrollMain Picker =>
        m_appDialogMusicListScroll!.ui!.GetComponent<DialogContWMusicListScrollMain>()!;

    private static T Named<T>(string name, T dialog) where T : UIDialog
    {
        dialog.Object.Name = name;
        return dialog;
    }

    private UIDialog CreateSlots()
    {
        // The content edits the FavoriteList itself, not a copy. Cancel therefore has to run
        // InitLocalData, and OK runs SetLocalData before it tells the caller.
        var dialog = UIDialogManager.Create(
            UIDialog.Window.Large, UIDialog.Icon.None, SysString.GetJukebox(TextId.Jb_Dialog_Title02), PathSlots,
            UIDialog.Button.L_Ne_Po, SysString.Cancel, _ => m_appDialogSetMusic!.Out(_ => Data.InitLocalData()),
            SysString.GetCommon(FixedStringAppStringCmn.ID.Registration), _ => m_appDialogSetMusic!.Out(_ =>
            {
                Data.SetLocalData();
                m_registeredAction?.Invoke();
            }), App.UI.Front, Tag);
        dialog.ui!.GetComponent<DialogContLSetMusicMain>()!.OnAwake();
        return Named("DialogSetMusic", dialog);
    }

    private UIDialog CreatePicker()
    {
        // The register callback is looked up at the tap, not here. If the picker was made for
        // place 0 and is now open for place 2, Decision fills place 2.
        var dialog = UIDialogManager.Create(
            UIDialog.Window.Wide, UIDialog.Icon.None, SysString.GetJukebox(TextId.Jb_Dialog_Title03), PathPicker,
            UIDialog.Button.L_Ne_Po,
            SysString.Cancel, _ => ClosePicker(null), SysString.GetCommon(FixedStringAppStringCmn.ID.Decision),
            _ => ClosePicker(m_registerAction), App.UI.Fore, Tag);
        // Nothing is chosen yet and CurrentMusicId is still 0, so Decision stays off until the
        // sound manager enables it.
        dialog.button.EnableRight(false);
        dialog.ui!.GetComponent<DialogContWMusicListScrollMain>()!
            .OnAwake(() => dialog.button.EnableRight(true), () => dialog.button.EnableRight(false));
        return Named("DialogMusicListScroll", dialog);
    }

    /// <summary>
    /// Both buttons end here; Cancel passes null, so the chosen id goes nowhere. The sample is
    /// stopped first, as it belongs to the open picker.
    /// </summary>
    private void ClosePicker(Action<int>? register)
    {
        Sound.RustStop();
        m_appDialogMusicListScroll!.Out(_ => register?.Invoke(Picker.CurrentMusicId));
    }
}
