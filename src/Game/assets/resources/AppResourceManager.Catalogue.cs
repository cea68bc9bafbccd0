namespace K7.Game;

/// <summary>The half that asks the asset server's files, through the one asset manager.</summary>
public sealed partial class AppResourceManager
{
    private readonly AppAssetManager m_assetManager = new();

    public static AppAssetManager? AssetManager => Instance?.m_assetManager;

    /// <summary>Of the catalogue in force; 0 when there is none.</summary>
    public static uint Version => AssetManager?.Version ?? 0;

    /// <summary>Whether only what came with the program counts, because no catalogue is in force yet.</summary>
    public static bool IsLocalOnly => AssetManager?.IsLocalOnly ?? true;

    public static string UrlRoot => AppAssetManager.UrlRoot;

    public static bool IsDownload => AssetManager is { IsDownload: true };

    /// <summary>Whether the player asked for the files of some folders to be fetched anew.</summary>
    public static bool IsCacheClear
    {
        get => AssetManager is { IsCacheClear: true };
        set
        {
            if (AssetManager is { } assets)
                assets.IsCacheClear = value;
        }
    }

    /// <summary>Whether a right copy of the file is here. The first time, that reads all of it. Any thread may ask.</summary>
    public static bool IsDownloaded(string path) => AssetManager?.IsDownloaded(path) == true;

    /// <summary>Whether <see cref="IsDownloaded"/> would have to read a file.</summary>
    public static bool IsNeedVerify(string path) => AssetManager?.IsNeedVerify(path) == true;

    /// <summary>
    /// Fetches a file and all that it needs, unless they are here. The path's ending may be left away. For a file that the
    /// asset server doesn't have, the request has failed at once.
    /// </summary>
    /// <param name="del">Runs with the file's path when it is here; at once if it is, or if there is none.</param>
    public static Request Download(string path, string? tagName, Action<string>? del = null)
    {
        if (tagName is null)
            App.LogFatal("Download tagName null");
        return AssetManager?.Download(path, tagName ?? AppTag.Dynamic, del) ?? Request.Done(AppResource.ErrorType.FileNotFound);
    }

    /// <summary>
    /// Reads a file that is here, and all that it needs, beside the frames. Loading it then takes no more than making the object.
    /// </summary>
    public static Task ReadAhead(string path) => AssetManager?.getAssetBundle(path)?.BeginReading() ?? Task.CompletedTask;

    /// <summary>Fetches any file, with the display of progress and the dialog when it fails.</summary>
    /// <param name="pathStorage">The file's full path, in one of the game's own folders.</param>
    public static Request? DownloadUrl(string url, string pathStorage, string tagName, Action<string>? del = null) =>
        AssetManager?.DownloadUrl(url, pathStorage, tagName, del);

    /// <summary>The same without a word to the player.</summary>
    public static Request? DownloadUrlNoUI(string url, string pathStorage, string tagName, Action<string>? del = null) =>
        AssetManager?.DownloadUrlNoUI(url, pathStorage, tagName, del);

    /// <summary>Gives one of the tag's holds on a loaded object back.</summary>
    public static void Release(object? obj, string? tagName)
    {
        if (obj is not null && tagName is not null)
            AssetManager?.Release(obj, tagName);
    }

    /// <summary>Frees what was loaded under the tag, and what only it still waits for.</summary>
    public static void ReleaseTags(string tagName) => AssetManager?.ReleaseTags(tagName);

    public static void LockDownload(bool isLock) => AssetManager?.LockDownload(isLock);

    /// <summary>Forgets the kept catalogue, so that the next start-up fetches it again.</summary>
    public static void DeleteSaveData() => AssetManager?.DeleteSaveData();

    public static void Log(string msg) => App.Log(msg);

    public static void LogWarning(string msg) => App.LogWarning(msg);

    public static void CacheClear(string tagName) => AssetManager?.CacheClear(tagName);

    /// <summary>Fetches the list of folders that <see cref="CacheClear"/> deletes.</summary>
    public static void DownloadCacheClear(string tagName) => Download(AppAssetManager.CacheClearPath, tagName);

    /// <summary>Takes over the catalogue of the last run, if it is still good.</summary>
    public static void Setup() => AssetManager?.LoadStorageManifest();
}
