namespace K7.Game;

/// <summary>The application itself: its version, its log lines, and the stop on the fatal panel.</summary>
public sealed class App : MonoSingleton<App>
{
    public const string VersionAssetName = "System/version";
    public const string VersionAsset = "System/version.asset";

    private AppVersionData? m_version;

    public enum kLogLevel
    {
        Debug,
        Info,
        Warning,
        Error,
    }

    public enum Dir
    {
        None,
        Up,
        Down,
        Left,
        Right,
    }

    /// <summary>The layers of the user interface, from the back to the front; the last five hold what scrolls.</summary>
    public enum UI
    {
        Back,
        D3D,
        Main,
        Footer,
        Front,
        Fore,
        Overlay,
        System,
        WebView,
        RenderTex,
        RenderTexFore,
        BackScrollView,
        MainScrollView,
        FrontScrollView,
        ForeScrollView,
        OverlayScrollView,
    }

    public static string LogTitle => "[Bellam]";

    public static string TwitterURL => LocalizedString.URL.TwitterURL;

    public static string FacebookURL => LocalizedString.URL.FacebookURL;

    public static AppVersionData.Version? VersionData => Instance?.m_version?.Platform;

    public static string Version => VersionData?.appVersion.Ver ?? "1.0.0";

    public static ushort SavedataVersion => VersionData?.savedataVersion ?? 0;

    public static uint ManifestSupportVersion => VersionData?.manifestSupportVersion ?? 0;

    public static void Log(string text) => Engine.Diagnostics.Log.Info($"{LogTitle} {text}");

    public static void LogWarning(string text) => Engine.Diagnostics.Log.Warning($"{LogTitle} {text}");

    public static void LogException(Exception exception) => Engine.Diagnostics.Log.Warning($"{LogTitle} {exception}");

    public static void Log(string text, kLogLevel level) => Engine.Diagnostics.Log.Info($"{LogTitle} {level}: {text}");

    /// <summary>Tells the developer; the game goes on.</summary>
    public static void LogError(string text) => Engine.Diagnostics.Log.Warning($"{LogTitle} {text}");

    public static void Assert(bool condition, string text)
    {
        if (!condition)
            LogError(text);
    }

    public static void Assert(string text) => LogError(text);

    /// <summary>Writes the error report that the next start sends, then stops the game.</summary>
    public static void LogFatal(string text)
    {
        LogError($"fatal: {text}");
        AppErrorReportManager.Write(text, true);
        Fatal();
    }

    public static void AssertFatal(bool condition, string text)
    {
        if (!condition)
            LogFatal(text);
    }

    public static void AssertFatal(string text) => LogFatal(text);

    /// <summary>Stops, silences and hides everything but the fatal panel. Nothing restarts the game afterwards.</summary>
    public static void Fatal()
    {
        AppCueSheetManager.RemoveCueSheet(true);
        AppUIManager.Instance?.Object.SetActive(false);
        AppSceneManager.Instance?.Object.SetActive(false);
        AppCameraManager.Instance?.SetBackOnlyActive();
        if (AppPanelManager.Instance is not { } panels)
            return;
        panels.SetBackOnlyActive();
        foreach (var child in AppPanelManager.GetPanel(UI.Back)!.Object.Children)
            child.SetActive(false);
        AppUIManager.Fatal.OrNone()?.SetActive(true);
    }

    /// <summary>The window is always landscape; phones would lock their screen here.</summary>
    public static void SetOrientation()
    {
    }

    protected override void onAwake()
    {
        m_version = AppResourceManager.LoadBuiltIn<AppVersionData>(VersionAssetName);
        Object.AddComponent<AppErrorReportManager>();
    }
}
