/*
 * Plays two kinds of sound, each with its own state: the whole piece behind the list's rows and
 * the looping bit in the picker. The screens register their callbacks first; NormalPlay and
 * RustPlay then start a cue or ask for a download and come back afterwards. Tick reports the
 * piece's time and notices its end. Both kinds may use the cue sheet of the same piece, so a sheet
 * is removed only when neither needs it any more.
 */
using System.Collections;

namespace K7.Game;

/// <summary>
/// What is heard in the jukebox: a whole piece, which can be paused and whose row shows its time, and the bit that goes round
/// while the player chooses. A piece that isn't on the device is fetched first, if the player agrees.
/// </summary>
public sealed class MenuJukeboxSoundManager : MonoSingleton<MenuJukeboxSoundManager>
{
    private const float FadeOfPiece = 2;
    private const float FadeOfBit = 0.5f;

    /// <summary>
    /// Set together with m_cue and m_beforeMusicId in normalStart. It is therefore never null while
    /// m_beforeMusicId isn't 0, which the uses with "!" rely on.
    /// </summary>
    private AppCueSheet? m_appCueSheet;
    private string m_cue = "";
    /// <summary>
    /// The piece that is on, playing or paused; 0 when there is none.
    /// </summary>
    private int m_beforeMusicId;
    /// <summary>
    /// Stops the piece that was started last. It holds that piece's own sheet and cue, so it still
    /// works after the id has been reset.
    /// </summary>
    private Action<Action?>? m_stopAction;

    /// <summary>The row of the piece that plays; nothing while it is out of view, as it may show another piece by then.</summary>
    private MenuJukeboxItemMain? m_menuJukeboxItemMain;
    private Action<MenuJukeboxItemMain>? m_onPlayAction, m_onPlayEndAction, m_onDownloadAction;
    private Action<MenuJukeboxItemMain>? m_onPauseAction, m_onsetBtnTypePause;
    private Action<MenuJukeboxItemMain, long>? m_onSetTimeAction;

    /// <summary>
    /// Tells whether a bit is on. m_beforeRustMusicId keeps its value after a stop, so it means
    /// something only together with this field; see IsBitOn.
    /// </summary>
    private AppCueSheet? m_appCueSheetRust;
    private int m_beforeRustMusicId;
    private DialogContWMusicListItemMain m_dialogContWMusicListItemMain = null!;
    private Action? m_onRustPlayAction;
    private Action<int>? m_onRustDownloadAction;
    private Action<DialogContWMusicListItemMain>? m_onRustStopAction, m_onRustDownloadCancelAction;

    // The whole piece ------------------------------------------------------------------------------------------------------

    public void OnAwakeNormalPlay(
        Action<MenuJukeboxItemMain> onPlay, Action<MenuJukeboxItemMain> onPlayEnd, Action<MenuJukeboxItemMain, long> onSetTime,
        Action<MenuJukeboxItemMain> onDownload, Action<MenuJukeboxItemMain> onPause,
        Action<MenuJukeboxItemMain> onsetBtnTypePause)
    {
        (m_onPlayAction, m_onPlayEndAction, m_onSetTimeAction) = (onPlay, onPlayEnd, onSetTime);
        (m_onDownloadAction, m_onPauseAction, m_onsetBtnTypePause) = (onDownload, onPause, onsetBtnTypePause);
    }

    /// <summary>A row's button: plays, pauses or goes on.</summary>
    public void NormalPlay(int musicId, MenuJukeboxItemMain item)
    {
        if (musicId != m_beforeMusicId)
        {
            // The old piece stops before the question about a download, so it stays silent even if
            // the player declines. After a download NormalPlay runs again, finds the files and
            // starts the piece.
            NormalStop();
            if (IsOnDevice(musicId))
                normalStart(musicId, item);
            else
                AskForDownload(musicId, () => m_onDownloadAction?.Invoke(item), null, () => NormalPlay(musicId, item));
        }
        else if (m_appCueSheet!.isPaused(m_cue))
        {
            // Same piece, paused: the button changes and the cue goes on from where it stood.
            m_onPlayAction?.Invoke(item);
            m_appCueSheet.resume(m_cue);
        }
        else
        {
            m_onPauseAction?.Invoke(item);
            m_appCueSheet.pause(m_cue);
        }
    }

    public void NormalStop()
    {
        if (m_beforeMusicId == 0)
            return;
        // End clears the id and resets the row at once, while the sound still fades. Without that,
        // Tick would go on writing the time of the fading piece.
        End();
        StopAppCueSheet(null);
    }

    /// <summary>A row came into view. If its piece is on, it shows the time from now on.</summary>
    public void SetTimeStart(int musicId, MenuJukeboxItemMain item)
    {
        if (musicId != m_beforeMusicId)
            return;
        // From here on Tick updates this row. A fresh row offers play, so the button needs
        // changing only if the piece isn't paused.
        m_menuJukeboxItemMain = item;
        m_onSetTimeAction?.Invoke(item, m_appCueSheet!.getTime(m_cue));
        if (!m_appCueSheet!.isPaused(m_cue))
            m_onsetBtnTypePause?.Invoke(item);
    }

    public void SetTimeStopOutsideCallBack(int musicId)
    {
        // A row with another piece that goes out of view must not detach the one that shows the
        // time.
        if (musicId == m_beforeMusicId)
            m_menuJukeboxItemMain = null;
    }

    /// <summary>
    /// Only forgets which piece is on; the sound itself is stopped by StopAppCueSheet.
    /// </summary>
    public void resetMusicId() => m_beforeMusicId = 0;

    /// <param name="onFinish">Runs when the piece has faded; never if none was played.</param>
    public void StopAppCueSheet(Action? onFinish) => m_stopAction?.Invoke(onFinish);

    // The bit ----------------------------------------------------------------------------------------------------------------

    public void OnAwakeRustPlay(
        Action onPlay, Action<DialogContWMusicListItemMain> onStop, Action<int>? onDownload,
        Action<DialogContWMusicListItemMain> onDownloadCancel) =>
        (m_onRustPlayAction, m_onRustStopAction, m_onRustDownloadAction, m_onRustDownloadCancelAction) =
            (onPlay, onStop, onDownload, onDownloadCancel);

    /// <summary>
    /// Starts the bit of a piece. A tap on the bit that is already on changes nothing, while a
    /// different one is stopped first. If files are missing, the player is asked, and the method
    /// runs again after the download.
    /// </summary>
    public void RustPlay(int musicId, DialogContWMusicListItemMain item)
    {
        if (musicId != m_beforeRustMusicId)
            RustStop();
        if (m_appCueSheetRust is not null)
            return;
        if (!IsOnDevice(musicId))
        {
            AskForDownload(
                musicId, () => m_onRustDownloadAction?.Invoke(musicId), () => m_onRustDownloadCancelAction?.Invoke(item),
                () => RustPlay(musicId, item));
            return;
        }
        m_appCueSheetRust = Play(musicId, AppBgmManager.GetRustlCueName(musicId), loop: true, FadeOfBit);
        (m_beforeRustMusicId, m_dialogContWMusicListItemMain) = (musicId, item);
        m_onRustPlayAction?.Invoke();
    }

    public void RustStop()
    {
        if (m_appCueSheetRust is not { } sheet)
            return;
        // Cleared before the stop, so that IsBitOn is false by the time the fade ends and the
        // sheet can go.
        m_appCueSheetRust = null;
        m_onRustStopAction?.Invoke(m_dialogContWMusicListItemMain);
        Stop(sheet, m_beforeRustMusicId, AppBgmManager.GetRustlCueName(m_beforeRustMusicId), null);
    }

    /// <summary>A sleeve came into view, and is framed if its bit is on.</summary>
    public void SetSelectFrame(int musicId, DialogContWMusicListItemMain item)
    {
        // The row is remembered as well, so that RustStop hands its callback the row now in view.
        if (IsBitOn(musicId))
            (m_dialogContWMusicListItemMain = item).SetSelectFrame(true);
    }

    // Both -------------------------------------------------------------------------------------------------------------------

    /// <param name="onDownloadAfterAction">Told whether a file failed to come.</param>
    public static IEnumerator soundDownload(int musicId, Action<bool> onDownloadAfterAction)
    {
        var wait = new DownloadWait();
        // Files are fetched one after another, and after the first failure the rest are skipped.
        foreach (var path in AppBgmManager.GetDownloadPath(musicId))
            if (!wait.HasFailed)
                yield return wait.Add([path], AppSceneMenuJukebox.TagName);
        onDownloadAfterAction(wait.HasFailed);
    }

    protected override void Tick()
    {
        if (m_beforeMusicId == 0)
            return;
        // A time below 0 means that the cue has ended by itself.
        if (m_appCueSheet!.getTime(m_cue) is var time && time < 0)
        {
            // Kept aside because End sets the id to 0. The sheet stays if the bit of the same
            // piece is still using it.
            var ended = m_beforeMusicId;
            End();
            if (!IsBitOn(ended))
                AppCueSheetManager.removeCueSheet(m_appCueSheet.cueSheetName);
        }
        else if (m_menuJukeboxItemMain is { } item)
            m_onSetTimeAction?.Invoke(item, time);
    }

    /// <summary>
    /// A piece counts as present only when all of its files are there; one missing file leads to
    /// the download question.
    /// </summary>
    private static bool IsOnDevice(int musicId) =>
        AppBgmManager.GetDownloadPath(musicId).TrueForAll(AppResourceManager.IsDownloaded);

    private static AppCueSheet? Play(int musicId, string cue, bool loop, float fade)
    {
        // Without a sheet the calls below do nothing and the result is null. Loop and fade are set
        // before the cue starts.
        var sheet = AppBgmManager.AddCueSheet(musicId);
        sheet?.setLoopFlg(loop);
        sheet?.setFadeOutTime(fade);
        sheet?.playBgm(cue);
        return sheet;
    }

    private bool IsBitOn(int musicId) => m_appCueSheetRust is not null && musicId == m_beforeRustMusicId;

    /// <summary>
    /// On agreement the caller's onDownload runs first and the fetch starts after it. The play
    /// action ignores the argument it is handed.
    /// </summary>
    private void AskForDownload(int musicId, Action onDownload, Action? onCancel, Action play) =>
        MenuJukeboxDialogManager.Instance!.InDialogMusicDownload(musicId, (id, after) =>
        {
            onDownload();
            Run(soundDownload(id, after));
        }, onCancel, _ => play());

    private void normalStart(int musicId, MenuJukeboxItemMain item)
    {
        var cue = AppBgmManager.GetNomalCueName(musicId);
        // If no sheet is to be had, the fields stay as they are and no piece counts as on.
        if (Play(musicId, cue, loop: false, FadeOfPiece) is not { } sheet)
            return;
        (m_appCueSheet, m_cue, m_beforeMusicId, m_menuJukeboxItemMain) = (sheet, cue, musicId, item);
        // Captures the locals and not the fields, so the action stays tied to this piece.
        m_stopAction = onFinish => Stop(sheet, musicId, cue, onFinish);
        m_onPlayAction?.Invoke(item);
    }

    private void End()
    {
        // The id is reset before the callback runs. The row may be null if it is out of view, and
        // then there is nothing to redraw.
        resetMusicId();
        if (m_menuJukeboxItemMain is { } item)
            m_onPlayEndAction?.Invoke(item);
    }

    /// <summary>Lets a cue fade. Its sheet goes afterwards, unless the player has put the piece on again meanwhile.</summary>
    private void Stop(AppCueSheet sheet, int musicId, string cue, Action? onFinish)
    {
        // For a sheet that is already gone there is no cue to fade, and onFinish isn't called.
        if (!Alive(sheet))
            return;
        sheet.stop();
        sheet.setPlayEndFunc(cue, () =>
        {
            // The state is read when the fade ends, not when it begins. If piece 12 has been put
            // on again by then, or its bit is on, the sheet stays; if the jukebox itself is gone,
            // the sheet is removed.
            if (Instance is not { } jukebox || jukebox.m_beforeMusicId != musicId && !jukebox.IsBitOn(musicId))
                AppCueSheetManager.removeCueSheet(sheet.cueSheetName);
            onFinish?.Invoke();
        });
    }
}
