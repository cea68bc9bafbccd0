using System.Globalization;

namespace K7.Game;

/// <summary>
/// The music behind the screens, one piece at a time: a basic one of the house, a personal one that a screen asks for, or the
/// player's favourites in turn, which replace all that isn't forced. The old piece fades out while the new one begins.
/// </summary>
public sealed class AppBgmManager : MonoSingleton<AppBgmManager>
{
    public const string TagName = "JukeBoxManager";

    private const float fadeOutTime = 0.5f;

    /// <summary>Music with a greater id has no stream file of its own, and comes with the basic music.</summary>
    private const int LastStreamedMusic = 900;

    private List<int> jukeboxPlayList = [];
    private int m_currentjukeboxPlayNumber;
    private BgmPlayStatus bgmPlayStatus;
    private CueSheetInfo? m_current;

    public enum BgmPlayStatus
    {
        None,
        Basic,
        Favorite,
        Personal,
    }

    /// <summary>The pieces of the house, by the names of their cues.</summary>
    public enum BgmType
    {
        None,
        Cue1,
        Cue2,
        Cue3,
        Cue4,
        Cue5,
        Cue6,
        Cue7,
        Cue8,
        Cue9,
        Cue10,

        /// <summary>The usual one.</summary>
        Cue11,
    }

    /// <summary>One play of a piece. What ends tells by it whether it is still the one that counts.</summary>
    private sealed class CueSheetInfo(AppCueSheet cueSheet, string cueName)
    {
        public AppCueSheet cueSheet { get; } = cueSheet;

        public string cueName { get; } = cueName;
    }

    // Asking for music -------------------------------------------------------------------------------------------------------

    /// <summary>Plays a piece of the house; one that plays already goes on.</summary>
    public static void PlayStart(BgmType bgmType_, bool forceFlag_ = false) => Instance?.playBasic(bgmType_, forceFlag_);

    /// <summary>Plays the music of a sheet again and again.</summary>
    public static void PlayStart(string cueSheetName_)
    {
        if (Instance is not { } manager || manager.favoritePlayStart())
            return;
        manager.playStop();
        if (int.TryParse(cueSheetName_.AsSpan(Math.Max(0, cueSheetName_.Length - 3)), NumberStyles.None,
            CultureInfo.InvariantCulture, out var musicId)
            && AddCueSheet(musicId) is { } sheet)
            manager.play(BgmPlayStatus.Personal, sheet, GetNomalCueName(musicId));
    }

    /// <summary>Plays a cue again and again, whatever the favourites are.</summary>
    public static void PlayStart(string cueSheetName_, string cueName_, string? cueSheetPath_)
    {
        if (Instance is not { } manager)
            return;
        manager.playStop();
        manager.bgmPlayStatus = BgmPlayStatus.Personal;
        if (AppCueSheetManager.addCueSheetList(cueSheetName_, false, cueSheetPath_, null) is { } sheet)
            manager.play(BgmPlayStatus.Personal, sheet, cueName_);
    }

    public static void PlayStop() => Instance?.playStop();

    /// <summary>Stops what a screen has asked for. The favourites go on.</summary>
    public static void PlayStop(string cueSheetName_)
    {
        if (Instance is { bgmPlayStatus: not BgmPlayStatus.Favorite } manager)
            manager.playStop();
    }

    /// <summary>Forgets what plays without stopping it: for when all sheets have just been removed.</summary>
    public static void BgmReset()
    {
        if (Instance is not { } manager)
            return;
        manager.m_current = null;
        manager.bgmPlayStatus = BgmPlayStatus.None;
        manager.jukeboxPlayList = [];
        ResetJukeboxPlayNumter();
    }

    /// <summary>Lets the favourites begin with the first.</summary>
    public static void ResetJukeboxPlayNumter()
    {
        if (Instance is { } manager)
            manager.m_currentjukeboxPlayNumber = 0;
    }

    public static void ChangeVolume(float volume_) => Instance?.m_current?.cueSheet.changeVolume(volume_);

    // Files and names --------------------------------------------------------------------------------------------------------

    public static void MusicDownload()
    {
        if (Instance is not { } manager)
            return;
        manager.setJukeboxPlayList();
        var basic = SysSound.GetBasicBgm();
        foreach (var path in (string[])[basic.cueSheetAcbDownloadPath, basic.cueSheetAwbDownloadPath,
            .. manager.jukeboxPlayList.SelectMany(GetDownloadPath)])
            AppResourceManager.Download(path, TagName);
    }

    public static List<string> GetDownloadPath(int musicId_)
    {
        SysSound.CueSheetInfo music = SysSound.GetMusic(musicId_), basic = SysSound.GetBasicBgm();
        return musicId_ <= LastStreamedMusic
            ? [music.cueSheetAcbDownloadPath, music.cueSheetAwbDownloadPath]
            : [music.cueSheetAcbDownloadPath, basic.cueSheetAcbDownloadPath, basic.cueSheetAwbDownloadPath];
    }

    public static AppCueSheet? AddCueSheet(int musicId_)
    {
        if (musicId_ > LastStreamedMusic)
            addCueSheetNormal();
        return AppCueSheetManager.addCueSheetList(GetCueSheetName(musicId_), false, GetCueSheetPath(musicId_), null);
    }

    public static AppCueSheet? addCueSheetNormal() =>
        AppCueSheetManager.addCueSheetList(GetNormalCueSheetName(), false, GetNormalCueSheetNamePath(), null);

    public static string GetCueSheetName(int musicId_) => SysSound.GetMusic(musicId_).cueSheetName;

    public static string GetCueSheetPath(int musicId_) => SysSound.GetMusic(musicId_).cueSheetPath;

    public static string GetNormalCueSheetName() => SysSound.GetBasicBgm().cueSheetName;

    public static string GetNormalCueSheetNamePath() => SysSound.GetBasicBgm().cueSheetPath;

    /// <summary>The whole piece.</summary>
    public static string GetNomalCueName(int musicId_) => string.Create(CultureInfo.InvariantCulture, $"jukebox{musicId_}_1");

    /// <summary>The taste of it that the jukebox gives.</summary>
    public static string GetRustlCueName(int musicId_) => string.Create(CultureInfo.InvariantCulture, $"jukebox{musicId_}_2");

    // Playing ----------------------------------------------------------------------------------------------------------------

    private void playBasic(BgmType bgmType_, bool forceFlag_)
    {
        if (!forceFlag_ && favoritePlayStart())
            return;
        var cueName = ((int)bgmType_).ToString(CultureInfo.InvariantCulture);
        if (m_current?.cueName == cueName)
            return;
        playStop();
        if (addCueSheetNormal() is { } sheet)
            play(BgmPlayStatus.Basic, sheet, cueName);
    }

    private void play(BgmPlayStatus status, AppCueSheet sheet, string cueName)
    {
        bgmPlayStatus = status;
        sheet.setLoopFlg(false);
        sheet.setFadeOutTime(fadeOutTime);
        var info = new CueSheetInfo(sheet, cueName);
        sheet.playBgm(cueName, () =>
        {
            // A piece that was replaced ends, too, while the next one plays already.
            if (m_current == info)
                playNext();
        });
        m_current = info;
    }

    /// <summary>What comes after a piece that played to its end. Those of the house never do: they go round and round.</summary>
    private void playNext()
    {
        if (bgmPlayStatus == BgmPlayStatus.Personal)
            play(BgmPlayStatus.Personal, m_current!.cueSheet, m_current.cueName);
        else if (bgmPlayStatus == BgmPlayStatus.Favorite)
            favoriteRePlayAction();
    }

    private void playStop()
    {
        bgmPlayStatus = BgmPlayStatus.None;
        var last = m_current;
        m_current = null;
        if (last?.cueSheet.OrNone() is not { } sheet)
            return;
        sheet.setPlayEndFunc(last.cueName, () =>
        {
            if (m_current?.cueSheet != sheet)
                AppCueSheetManager.removeCueSheet(sheet.cueSheetName);
        });
        sheet.stop();
    }

    // Favourites -------------------------------------------------------------------------------------------------------------

    private void setJukeboxPlayList() => jukeboxPlayList =
    [
        .. new[] { SysOption.localKeyJukebox1, SysOption.localKeyJukebox2, SysOption.localKeyJukebox3 }
            .Select(key => AppSaveDataManager.GetInt(key)).Where(musicId => musicId > 0),
    ];

    /// <summary>Sees to it that the favourites play. False when there are none, or none on the device.</summary>
    private bool favoritePlayStart()
    {
        setJukeboxPlayList();
        if (jukeboxPlayList.Count > 0 && bgmPlayStatus == BgmPlayStatus.Favorite)
            return true;
        if (findFavorite() is not { } sheet)
            return false;
        playStop();
        favoritePlayAction(sheet);
        return true;
    }

    private void favoritePlayAction(AppCueSheet sheet) =>
        play(BgmPlayStatus.Favorite, sheet, GetNomalCueName(jukeboxPlayList[m_currentjukeboxPlayNumber]));

    private void favoriteRePlayAction()
    {
        m_currentjukeboxPlayNumber++;
        AppCueSheetManager.removeCueSheet(m_current!.cueSheet.cueSheetName);
        m_current = null;
        if (findFavorite() is { } sheet)
            favoritePlayAction(sheet);
        else
            playBasic(BgmType.Cue11, forceFlag_: true);
    }

    /// <summary>Moves on to the next favourite that can be played, which may be the present one.</summary>
    private AppCueSheet? findFavorite()
    {
        for (var i = 0; i < jukeboxPlayList.Count; i++, m_currentjukeboxPlayNumber++)
        {
            if (m_currentjukeboxPlayNumber >= jukeboxPlayList.Count)
                m_currentjukeboxPlayNumber = 0;
            var musicId = jukeboxPlayList[m_currentjukeboxPlayNumber];
            if (AddCueSheet(musicId) is { } sheet && sheet.IsCueName(GetNomalCueName(musicId)))
                return sheet;
        }
        return null;
    }
}
