namespace K7.Game;

/// <summary>
/// The one entry for loading and downloading assets by path, each under the tag whose release frees it. A path's ending may
/// be left away: a load takes it from the type, a download takes what there is. What the program carries is held by no tag.
/// </summary>
public sealed partial class AppResourceManager : MonoSingleton<AppResourceManager>
{
    private const int LocalRequestUpdateCount = 1;

    private readonly List<LocalRequestRequest> m_localRequestRequests = [];
    private readonly List<LocalAsyncRequestBase> m_localAsyncRequests = [];

    /// <summary>An asset that ships with the program, or nothing.</summary>
    public static T? LoadBuiltIn<T>(string path) where T : class => GameRun.Current.BuiltIn.Load(typeof(T), path) as T;

    /// <summary>The asset at the path, held by the tag until its release; or nothing.</summary>
    public static T? Load<T>(string path, string? tagName) where T : class
    {
        if (tagName is null)
            LogUntagged(path);
        return (IsLocalOnly ? null : AssetManager!.Load<T>(path, tagName ?? AppTag.Dynamic)) ?? loadLocal<T>(path);
    }

    /// <summary>Loads beside the frames. The callback receives the asset or nothing, at once when it is loaded already.</summary>
    public static Request LoadAsync<T>(Action<T?>? del, string path, string? tagName) where T : class
    {
        if (tagName is null)
            App.LogFatal("AppResourceManager loadAsync tagName null");
        if (!IsLocalOnly && AssetManager!.LoadAsync(path, tagName ?? AppTag.Dynamic, del) is { } request)
            return request;
        var load = new LocalAsyncRequest<T>(del, path);
        Instance!.m_localAsyncRequests.Add(load);
        return load.Handle;
    }

    /// <summary>Loads when its turn comes. The callback receives the asset or nothing.</summary>
    public static Request LoadRequest<T>(Action<T?>? del, string path, string? tagName) where T : class
    {
        if (tagName is null)
            App.LogFatal("AppResourceManager loadRequest tagName null");
        if (!IsLocalOnly && AssetManager!.LoadRequest(path, tagName ?? AppTag.Dynamic, del) is { } request)
            return request;
        var load = new LocalRequestRequest(tagName, () => del?.Invoke(loadLocal<T>(path)));
        Instance!.m_localRequestRequests.Add(load);
        return load.Handle;
    }

    /// <summary>Drops the tag's loads of built-in assets that still wait for their turn. Releasing the tag doesn't.</summary>
    public void AbortLocalRequest(string? tagName)
    {
        if (tagName is null)
        {
            App.LogFatal("AbortLocalRequest tagName == null");
            return;
        }
        foreach (var load in m_localRequestRequests)
            if (load.m_tagName == tagName)
                load.Abort();
        m_localRequestRequests.RemoveAll(load => load.m_tagName == tagName);
    }

    /// <summary>What the program carries.</summary>
    private static T? loadLocal<T>(string path) where T : class =>
        GameRun.Current.BuiltIn.Load(typeof(T), LocalPath<T>(path)) as T;

    /// <summary>Until a catalogue is in force, a first-run copy of what the asset server has comes first.</summary>
    private static string LocalPath<T>(string path) =>
        IsLocalOnly && GameRun.Current.BuiltIn.Has(typeof(T), $"Asset/{path}") ? $"Asset/{path}" : path;

    /// <summary>What is loaded under no tag is never freed: a mistake in the program.</summary>
    private static void LogUntagged(string path)
    {
        var tags = AppTagManager.Tags is { Count: > 0 } known
            ? $"[Tag]{{{string.Concat(known.Select(tag => tag.Tag).Distinct().Select(name => name + ","))}}}"
            : "[Tag]{";
        App.LogFatal(
            $"AppResourceManager load tagName null / AppSceneManager.CurrentScreen = {AppSceneManager.CurrentScreen} / " +
            $"path:{path} / " +
            (File.Exists(AppAssetManager.PathResource + path.ToLowerInvariant()) ? "ダウンロード済" : "未ダウンロード") +
            $" / {Sys.GetLastScene} / {tags} /NetworkError:{DialogNetworkError.IsActive} " +
            $"/ResourceError:{DialogResourceError.IsActive}");
    }

    protected override void onDestroy() => m_assetManager.AbortAll();

    protected override void Tick()
    {
        for (var i = 0; i < LocalRequestUpdateCount && m_localRequestRequests.Count > 0; i++)
        {
            var first = m_localRequestRequests[0];
            m_localRequestRequests.RemoveAt(0);
            first.Finish();
        }
        updateLocalAsync();
        m_assetManager.Update();
    }

    /// <summary>Finishes the loads that are read. The callbacks may start new ones, which wait for the next frame.</summary>
    private void updateLocalAsync()
    {
        for (int i = 0, count = m_localAsyncRequests.Count; i < count; i++)
        {
            var load = m_localAsyncRequests[i];
            if (!load.IsRead)
                continue;
            m_localAsyncRequests.RemoveAt(i--);
            count--;
            load.Finish();
        }
    }
}
