using System.Collections;
using System.Runtime.InteropServices;
using K7.Engine.Platform;

namespace K7.Game;

/// <summary>
/// What the game asks of the machine beside pictures, sound and input: battery, clipboard, free storage, folders and the
/// size of the screen. Every question can be asked at any time, also before an instance lives.
/// </summary>
public sealed class PluginManager : MonoSingleton<PluginManager>
{
    private const float LongestSearch = 8;

    private static readonly PerGame<Func<string, long>> s_freeSpace =
        new(() => folder => new DriveInfo(folder).AvailableFreeSpace);
    private static readonly PerGame<Func<Uri, Task<bool>>> s_outside = new(() => url => Stage.Current.Platform.OpenUrl(url));
    private static readonly PerGame<Func<bool>> s_isWatched = new(() => () => Stage.CurrentOrNone?.Platform.HasFocus == true);
    private static readonly PerGame<UIDialogSimple?> s_refusal = new();

    public enum SmartPhoneBatteryState
    {
        Full,
        Charging,
        Unplugged,
        Unknown,
    }

    /// <summary>Tells the free bytes where a folder lies.</summary>
    public static Func<string, long> FreeSpace { get => s_freeSpace.Value; set => s_freeSpace.Value = value; }

    /// <summary>Opens an address in another program, or answers that there is none for it.</summary>
    public static Func<Uri, Task<bool>> Outside { get => s_outside.Value; set => s_outside.Value = value; }

    /// <summary>Tells whether the player is busy with the game, and not with another window.</summary>
    public static Func<bool> IsWatched { get => s_isWatched.Value; set => s_isWatched.Value = value; }

    public static string DeviceModel => RuntimeInformation.OSDescription;

    private static Battery Battery => Stage.CurrentOrNone?.Platform.Battery ?? Battery.Full;

    /// <summary>A <see cref="SmartPhoneBatteryState"/>; the platform numbers its states alike.</summary>
    public static int BatteryState() => (int)Battery.State;

    public static int BatteryPercent() => Battery.Percent;

    public static void ClipboardCopy(string str)
    {
        if (Stage.CurrentOrNone is { } stage)
            stage.Platform.Clipboard = str;
    }

    public static string ClipboardPaste() => Stage.CurrentOrNone?.Platform.Clipboard ?? "";

    /// <summary>
    /// Opens a web page or a mail in the player's own program, or says that there is none. Anything else that was named as one is
    /// left alone.
    /// </summary>
    public static void OpenUrl(string? address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var url))
            return;
        try
        {
            var isOpened = Outside(url);
            App.Instance?.Run(TellIfNot(isOpened, url));
        }
        catch (ArgumentException refused)
        {
            App.LogError(refused.Message);
        }
    }

    /// <summary>Free bytes where downloaded files go; negative when the system doesn't say.</summary>
    public static long GetStorageEmpty()
    {
        try
        {
            var at = new DirectoryInfo(GetFileDir());
            while (!at.Exists && at.Parent is { } parent)
                at = parent;
            return FreeSpace(at.FullName);
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            return -1;
        }
    }

    public static string GetFileDir() => GameSettings.Current.DataFolder;

    public static string GetCacheDir() => GameSettings.Current.CacheFolder;

    public static string GetSdStorageFileDir() => GetFileDir();

    public static string GetSdStorageCacheDir() => GetCacheDir();

    public static int GetDeviceSizeWidth() => Stage.CurrentOrNone?.Platform.PixelWidth ?? 0;

    public static int GetDeviceSizeHeight() => Stage.CurrentOrNone?.Platform.PixelHeight ?? 0;

    /// <summary>Opens a page in a view of its own, with these margins in pixels.</summary>
    public static void WebViewCreate(string url, int left, int top, int right, int bottom) =>
        PluginAndroid.WebViewCreate(url, left, top, right, bottom);

    protected override void Begin() => Object.AddComponent<PluginAndroid>();

    private static IEnumerator TellIfNot(Task<bool> isOpened, Uri url)
    {
        // Some systems look for seconds, and some only answer when the other program is closed again.
        var latest = AppTime.unscaledTime + LongestSearch;
        var search = Wait.Until(() => isOpened.IsCompleted || AppTime.unscaledTime > latest);
        AppLoading.While(search);
        yield return search;
        var refusal = s_refusal.Value.OrNone();
        // A double click asks twice.
        if (!isOpened.IsCompleted || isOpened.Result || refusal is { IsActive: true })
            yield break;
        refusal ??= s_refusal.Value = UIDialogManager.CreateError("", null, App.UI.WebView, AppTag.Dynamic);
        refusal.Text = SysString.GetDialog(url.Scheme == Uri.UriSchemeMailto
            ? FixedStringAppStringDialog.ID.Di_Outside_Mail
            : FixedStringAppStringDialog.ID.Di_Outside_Page);
        refusal.In();
    }
}
