using K7.Engine.Assets;

namespace K7.Game;

/// <summary>
/// Keeps the player's copy of the asset server's files: what there is, what is here and right, what is on its way, and the
/// objects made from it. Main thread only, but for the check of single files.
/// </summary>
public sealed partial class AppAssetManager
{
    internal const string CacheClearPath = "ScriptableObject/CacheClear/CacheClear.asset";

    private Dictionary<string, AppAsset> m_assets = [];
    private AppAssetBundle[] m_bundles = [];
    private AppManifestData? m_manifest;

    public AppAssetManager() => BundleManager = new AppAssetBundleManager(this);

    /// <summary>Where everything that was downloaded lies; ends with "/", as all of these do.</summary>
    public static string PathPrivate => AppPath.GetPath("Asset/", AppPath.Type.Private);

    /// <summary>The copies of the asset server's files, by their paths in small letters.</summary>
    public static string PathResource => PathPrivate + "resource/";

    /// <summary>The asset server, as the game server names it.</summary>
    public static string ResourceUrl => ApiCommManager.Instance?.DataStoreReader.configData?.base_url_resource ?? "";

    public static string UrlRoot => ResourceUrl + ServerNames.Root;

    public static string Url => ResourceUrl + ServerNames.Resources;

    /// <summary>Whether only what came with the program counts, because no catalogue is in force yet.</summary>
    public bool IsLocalOnly { get; set; } = true;

    /// <summary>Whether the player asked for the files of some folders to be fetched anew.</summary>
    public bool IsCacheClear { get; set; }

    /// <summary>Whether the start-up chain has fetched in this run what every screen needs.</summary>
    public bool IsDownloadLocalAsset { get; set; }

    /// <summary>Of the catalogue in force; 0 when there is none.</summary>
    public uint Version => m_manifest?.version ?? 0;

    public IReadOnlyDictionary<string, AppAsset> Assets => m_assets;

    internal AppAssetBundle[] Bundles => m_bundles;

    internal AppAssetBundleManager BundleManager { get; }

    public AppAsset? getAsset(string path) => m_assets.GetValueOrDefault(path.ToLowerInvariant());

    /// <summary>What a caller means by a path: the file of that name, or else all that have it with an asset's ending.</summary>
    public AppAsset[] AssetsAt(string path) =>
        getAsset(path) is { } asset ? [asset] : [.. AssetEndings.Completions(path).Select(getAsset).OfType<AppAsset>()];

    public AppAssetBundle? getAssetBundle(string path) => getAsset(path) as AppAssetBundle;

    /// <summary>Whether a right copy is here. The first time, that reads all of it.</summary>
    public bool IsDownloaded(string path) =>
        AssetsAt(path) is { Length: > 0 } all && Array.TrueForAll(all, asset => asset.Verify());

    /// <summary>Whether <see cref="IsDownloaded"/> would have to read a file.</summary>
    public bool IsNeedVerify(string path) =>
        Array.Exists(AssetsAt(path), asset => !asset.IsVerified && File.Exists(asset.FullName));

    /// <summary>The asset at the path, held by the tag. The path needs no ending. Nothing when none is listed.</summary>
    public T? Load<T>(string path, string tagName) where T : class =>
        BundleOf<T>(path) is { } asset ? BundleManager.Load<T>(tagName, asset) : null;

    /// <summary>The same beside the frames. No request when none is listed.</summary>
    public AppResourceManager.Request? LoadAsync<T>(string path, string tagName, Action<T?>? del) where T : class =>
        BundleOf<T>(path) is { } asset ? BundleManager.LoadAsync(tagName, asset, del) : null;

    /// <summary>The same in the next frame's turn. No request when none is listed.</summary>
    public AppResourceManager.Request? LoadRequest<T>(string path, string tagName, Action<T?>? del) where T : class =>
        BundleOf<T>(path) is { } asset ? BundleManager.LoadQueue(tagName, asset, del) : null;

    /// <summary>Gives one of the tag's holds on a loaded object back.</summary>
    public void Release(object obj, string tagName) => BundleManager.Release(obj, tagName);

    public void ReleaseTags(string tagName)
    {
        BundleManager.ReleaseTags(tagName);
        AbortOrders(tagName);
    }

    public void ReleaseAll() => BundleManager.ReleaseAll();

    /// <summary>Deletes the folders that the server's list names, if the player asked for it.</summary>
    public void CacheClear(string tagName)
    {
        if (!IsCacheClear)
            return;
        IsCacheClear = false;
        var list = AppResourceManager.Load<CacheClearScriptableObject>(CacheClearPath, tagName);
        foreach (var path in list?.paths ?? [])
        {
            if (AppPath.Resolve(PathResource, path.ToLowerInvariant()) is not { } folder || !Directory.Exists(folder))
                continue;
            var below = Path.TrimEndingDirectorySeparator(folder) + "/";
            foreach (var asset in m_assets.Values)
                if (asset.FullName.StartsWith(below, StringComparison.Ordinal))
                    asset.Destroy();
            try
            {
                Directory.Delete(folder, recursive: true);
            }
            catch (Exception e) when (AppPath.IsStorageFailure(e))
            {
                // On Windows a file stays while another program looks at it. It is checked before it is used again.
                Log.Warning(e.Message);
            }
        }
    }

    private AppAssetBundle? BundleOf<T>(string path) =>
        getAssetBundle(path) ?? getAssetBundle(AssetEndings.Complete(typeof(T), path));
}
