namespace K7.Game;

/// <summary>The application: its versions, and the stop after a failure that leaves nothing to go on with.</summary>
public sealed class App : MonoSingleton<App>
{
    public static string Version => "1.0.0";

    public static ushort SavedataVersion => 0;

    public static void LogError(string text) => Log.Warning(text);

    public static void Assert(string text) => LogError(text);

    public static void LogFatal(string text)
    {
        Log.Warning(text);
        AppErrorReportManager.Write(text, true);
    }

    protected override void onAwake() => Object.AddComponent<AppErrorReportManager>();
}
