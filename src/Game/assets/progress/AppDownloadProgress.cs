namespace K7.Game;

/// <summary>
/// Shows the player that something is downloaded: in a small panel, or on the full screen of the long download. It tells
/// the speed, and when nothing has come for a while, that the connection seems to be lost.
/// </summary>
public sealed class AppDownloadProgress : MonoSingleton<AppDownloadProgress>, IResidentPiece
{
    private const float SecSpeedInterval = 0.5f;
    private const float SecTimeout = 10;
    private const float SecSpeedTimeout = 2;

    /// <summary>Bytes in one interval that are less than the speed after the next.</summary>
    private static readonly long[] SpeedLevels = [8192, 12800, 24576];

    private const int Slow = 3;
    private const int Fast = 5;

    private DownloadProgressLong? m_long;
    private DownloadProgressShort? m_short;
    private DownloadType m_type;
    private DownloadInfoScriptableObject? m_dataInfo;

    private int m_speed = Slow;
    private int m_speedLv = Slow;
    private double m_oldSec;
    private double m_secSpeed;
    private float m_secTimeout;
    private float m_secSpeedTimeout;
    private long m_sampleStart;
    private long m_timeoutSize;

    public enum DownloadType
    {
        Short,
        Long,
    }

    public string ResidentTag => AppTag.Singleton;

    public static bool IsOn => Instance?.Current is { IsOn: true };

    /// <summary>Whether the small panel has come in, which takes it a moment.</summary>
    public static bool IsPanelSeen => Instance?.m_short.OrNone() is { IsOn: true, Object.Alpha: > 0 };

    public static bool IsLong => Alive(Instance?.m_long);

    private DownloadProgress? Current => m_type == DownloadType.Long ? m_long.OrNone() : m_short.OrNone();

    public void Create(string tagName) =>
        m_short = AppUIManager.CreateInstance(DownloadProgressShort.MainPath, App.UI.System, tagName)
            .GetComponent<DownloadProgressShort>();

    public void Delete()
    {
        m_short.OrNone()?.Off();
        m_short = null;
    }

    public static void OnShort() => AppIdleTimerDisabled.On();

    public static void SetProgress(in AppAssetOrder.Info info)
    {
        if (Instance is not { } progress)
            return;
        progress.updateSpeed(info.totalSize, info.totalSizeMax);
        progress.Current?.SetProgress(info, progress.m_speed);
    }

    /// <summary>Hides the small panel. The full screen stays until its scene is left.</summary>
    public static void Off()
    {
        AppIdleTimerDisabled.Off();
        if (Instance is { m_type: DownloadType.Short } progress)
            progress.Current?.Off();
    }

    public void ResetSpeed()
    {
        m_oldSec = AppTime.realtimeSinceStartup;
        m_secSpeed = m_secTimeout = m_secSpeedTimeout = 0;
        m_sampleStart = m_timeoutSize = 0;
        m_speed = m_speedLv = Slow;
    }

    // The long download ----------------------------------------------------------------------------------------------

    /// <summary>Fetches the guide's words, which the display then keeps.</summary>
    public static AppResourceManager.Request? DownloadAsset(string tagName) =>
        AppResourceManager.Download(DownloadInfoScriptableObject.AssetPath, tagName, path =>
        {
            if (Instance is { } progress)
                progress.m_dataInfo = AppResourceManager.Load<DownloadInfoScriptableObject>(path, tagName);
        });

    /// <summary>Fetches what the full-screen display shows.</summary>
    public static void DownloadAssetLong(string tagName)
    {
        SysDownload.Download(DownloadProgressLong.MainPath, tagName);
        if (Instance?.m_dataInfo is not { } guide)
            return;
        foreach (var sheet in (ReadOnlySpan<SysSound.CueSheetInfo>)[SysSound.GetBasic(), SysSound.GetDownloadVoice()])
        {
            SysDownload.Download(sheet.cueSheetAcbDownloadPath, tagName);
            SysDownload.Download(sheet.cueSheetAwbDownloadPath, tagName);
        }
        foreach (var entry in guide.datas)
        {
            SysDownload.Download(SysPath.GetVoteIcon(entry.charaId), tagName);
            AppResourceManager.AssetManager?.WantEarly(SysPath.GetVoteIcon(entry.charaId));
        }
    }

    /// <summary>Shows the full-screen display.</summary>
    /// <param name="downloadDel">Asks for the scene's files, within this call.</param>
    /// <param name="finishDel">Runs once when all are here and checked.</param>
    public static void Init(string tagName, Action finishDel, Action downloadDel)
    {
        if (Instance is not { } progress)
            return;
        Off();
        AppIdleTimerDisabled.On();
        progress.m_type = DownloadType.Long;
        progress.m_long = AppUIManager.CreateInstance(DownloadProgressLong.MainPath, App.UI.Main, tagName)
            .GetOrAddComponent<DownloadProgressLong>();
        progress.m_long.Init(progress.m_dataInfo, tagName, finishDel, downloadDel);
    }

    /// <summary>From the next frame on, waits for the downloads to end.</summary>
    public static void DownloadStart() => Instance?.m_long.OrNone()?.DownloadStart();

    public static void UnloadResource()
    {
        AppIdleTimerDisabled.Off();
        if (Instance is not { } progress)
            return;
        progress.m_long.OrNone()?.Off();
        progress.m_long.OrNone()?.Resource();
        progress.m_long = null;
        progress.m_type = DownloadType.Short;
    }

    // Speed ----------------------------------------------------------------------------------------------------------

    private void updateSpeed(long size, long sizeMax)
    {
        double now = AppTime.realtimeSinceStartup;
        m_secSpeed += now - m_oldSec;
        m_oldSec = now;
        if (m_secSpeed >= SecSpeedInterval)
        {
            m_speedLv = LevelOf(size - m_sampleStart, sizeMax);
            m_secSpeed = 0;
            m_sampleStart = size;
        }
        if (size != m_timeoutSize)
        {
            m_timeoutSize = size;
            m_secTimeout = m_secSpeedTimeout = 0;
            m_speed = m_speedLv;
            return;
        }
        m_secSpeedTimeout += AppTime.deltaTime;
        m_speed = m_secSpeedTimeout < SecSpeedTimeout ? m_speedLv : 0;
        m_secTimeout = DialogResourceError.IsActive ? 0 : m_secTimeout + AppTime.deltaTime;
        if (m_secTimeout < SecTimeout)
            return;
        m_secTimeout = 0;
        AppResource.OpenErrorDialog(AppResource.ErrorType.TimeOut, "");
    }

    /// <summary>A download that is smaller than a step's bytes never counts as that slow.</summary>
    private static int LevelOf(long sample, long sizeMax)
    {
        for (var i = 0; i < SpeedLevels.Length; i++)
            if (sizeMax > SpeedLevels[i] && sample < SpeedLevels[i])
                return i + 1;
        return Fast;
    }
}
