using System.Globalization;
using System.Text;

namespace K7.Game;

/// <summary>
/// Keeps one line on what went wrong until the next start sends it to the server. A later report replaces an earlier one,
/// but nothing replaces the first critical report of a run: what follows it is only its consequence.
/// </summary>
public sealed class AppErrorReportManager : MonoSingleton<AppErrorReportManager>
{
    public const string StorageName = "SystemDump/";
    public const string FileName = "reportdump.dump";
    public const string PathFile = StorageName + FileName;

    private static readonly UTF8Encoding Strict = new(false, throwOnInvalidBytes: true);

    private bool m_send;
    private bool m_isCriticalWritten;

    /// <summary>Whether a report waits to be sent; never again in a run that has sent one.</summary>
    public static bool IsSend => Instance is { m_send: false } && AppPath.ExistsPrivate(PathFile);

    /// <summary>Whoever reads the reports knows them by their texts, many of them Japanese: reword none.</summary>
    public static void Write(string text, bool isCritical) => Instance?.write(text, isCritical);

    public static string? Read() => protectString(new AppFileInfo(PathFile).Read());

    /// <summary>Forgets the report that was sent.</summary>
    public static void Delete()
    {
        try
        {
            new AppFileInfo(PathFile).Delete();
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            Log.Warning(e.Message);
        }
        if (Instance is { } instance)
            instance.m_send = true;
    }

    public static byte[]? protectBytes(byte[]? bytes) => bytes is null or [] ? null : ProtectedBytes.Turn(bytes);

    public static string? protectString(byte[]? bytes)
    {
        try
        {
            return protectBytes(bytes) is { } text ? Strict.GetString(text) : null;
        }
        catch (DecoderFallbackException)
        {
            return null;
        }
    }

    protected override void onAwake() => new AppDirectoryInfo(StorageName).Create();

    private void write(string text, bool isCritical)
    {
        if (m_isCriticalWritten)
            return;
        var mark = isCritical ? "" : "NotPro ";
        var time = DateTime.Now.ToString("yy'/'MM'/'dd HH':'mm':'ss", CultureInfo.InvariantCulture);
        var line = $"{mark}{time} {App.Version} {AppResourceManager.Version} {text}";
        var isWritten = new AppFileInfo(PathFile).Write(ProtectedBytes.Turn(Encoding.UTF8.GetBytes(line)));
        m_isCriticalWritten = isWritten && isCritical;
    }
}
