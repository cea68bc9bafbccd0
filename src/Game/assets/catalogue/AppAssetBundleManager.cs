using K7.Engine.Assets;

namespace K7.Game;

/// <summary>
/// Turns downloaded files into objects, and frees them when no tag holds them any more. Reading and unpacking happen on
/// other threads, for a file and all that it needs side by side; what is left for the main thread is building the object.
/// An object that is loaded already costs a hold.
/// </summary>
public sealed class AppAssetBundleManager(AppAssetManager parent) : IAssetSource
{
    /// <summary>Loads still under way that are looked at in one frame.</summary>
    private const int AsyncCountMax = 3;

    private readonly Dictionary<object, AppAssetBundle> m_objects = new(ReferenceEqualityComparer.Instance);
    private readonly List<AppAssetJob> m_asyncs = [];
    private readonly List<AppAssetJob> m_queues = [];

    /// <summary>Loads at once. Nothing when the file is no T; the tag's hold is taken either way.</summary>
    public T? Load<T>(string tagName, AppAssetBundle asset) where T : class
    {
        asset.Hold(tagName);
        return Make(typeof(T), asset) as T;
    }

    /// <summary>Loads beside the frames. What is loaded already goes to the callback at once.</summary>
    public AppResourceManager.Request LoadAsync<T>(string tagName, AppAssetBundle asset, Action<T?>? del) where T : class =>
        Begin(m_asyncs, tagName, asset, del);

    /// <summary>Loads in the next frame's turn, whatever that takes.</summary>
    public AppResourceManager.Request LoadQueue<T>(string tagName, AppAssetBundle asset, Action<T?>? del) where T : class =>
        Begin(m_queues, tagName, asset, del);

    /// <summary>Fetches the file and all that it needs, what others build on first.</summary>
    /// <param name="finishDel">Runs when the file itself is here.</param>
    public AppResourceManager.Request Download(string tagName, AppAssetBundle asset, Action<string>? finishDel)
    {
        var needs = Array.ConvertAll(asset.Needs, need => need.Download(tagName, null));
        var request = asset.Download(tagName, finishDel);
        request.AddChild(needs);
        return request;
    }

    public void updateAsync()
    {
        var running = 0;
        // Callbacks may add jobs, which are looked at, too, and end others, which stay in the list until the end.
        for (var i = 0; i < m_asyncs.Count && running < AsyncCountMax; i++)
            if (m_asyncs[i] is { IsDone: false } job)
            {
                if (job.IsRead)
                    job.Step();
                else
                    running++;
            }
        m_asyncs.RemoveAll(static job => job.IsDone);
    }

    public void updateQueue()
    {
        for (var i = 0; i < m_queues.Count; i++)
            if (!m_queues[i].IsDone)
                m_queues[i].Finish();
        m_queues.RemoveAll(static job => job.IsDone);
    }

    /// <summary>Gives one of the tag's holds on a loaded object back.</summary>
    public void Release(object obj, string tagName)
    {
        if (!m_objects.TryGetValue(obj, out var asset))
            return;
        asset.ReleaseObject(tagName);
        FreeUnheld(asset);
    }

    public void ReleaseTags(string tagName)
    {
        foreach (var job in m_asyncs)
            if (job.TagName == tagName)
                Abort(job);
        foreach (var job in m_queues)
            if (job.TagName == tagName)
                Abort(job);
        foreach (var asset in parent.Bundles)
        {
            asset.ReleaseTag(tagName);
            FreeUnheld(asset);
        }
    }

    public void ReleaseAll()
    {
        AbortAll();
        foreach (var asset in parent.Bundles)
        {
            asset.Release();
            FreeUnheld(asset);
        }
    }

    public void AbortAll()
    {
        m_asyncs.ForEach(Abort);
        m_queues.ForEach(Abort);
    }

    /// <summary>What a template names: from the asset server, or from the program itself.</summary>
    object? IAssetSource.Load(Type type, string path)
    {
        var asset = parent.getAssetBundle(AssetEndings.Complete(type, path));
        return (asset is null ? null : Make(type, asset)) ?? GameRun.Current.BuiltIn.Load(type, path);
    }

    private AppResourceManager.Request Begin<T>(List<AppAssetJob> jobs, string tagName, AppAssetBundle asset, Action<T?>? del)
        where T : class
    {
        asset.Hold(tagName);
        if (asset.Obj is { } loaded)
        {
            del?.Invoke(loaded as T);
            return AppResourceManager.Request.Done();
        }
        var job =
            new AppAssetJob(asset, tagName, asset.BeginReading(), () => Make(typeof(T), asset), made => del?.Invoke(made as T));
        jobs.Add(job);
        return job.Start(Abort);
    }

    private void Abort(AppAssetJob job)
    {
        if (job.IsDone)
            return;
        job.End();
        job.Asset.ReleaseObject(job.TagName);
        FreeUnheld(job.Asset);
    }

    private object? Make(Type type, AppAssetBundle asset)
    {
        // One table may be read as two kinds of record; the second reading is the asker's own.
        if (asset.Obj is { } other && !type.IsInstanceOfType(other) && AssetEndings.KindOf(type) == AssetKind.Data)
            return asset.TakeRead()?.Finish(GameRun.Current.Platform, type, asset.Name, this);
        if (asset.Obj is not null || asset.IsInTheMaking)
            return asset.Obj;
        var read = asset.TakeRead();
        if (read is null && !asset.IsVerified)
        {
            LogUnverified(asset);
            return null;
        }
        asset.IsInTheMaking = true;
        try
        {
            asset.Obj = read?.Finish(GameRun.Current.Platform, type, asset.Name, this);
        }
        finally
        {
            asset.IsInTheMaking = false;
        }
        if (asset.Obj is { } made)
            m_objects[made] = asset;
        return asset.Obj;
    }

    private void FreeUnheld(AppAssetBundle asset)
    {
        if (asset.IsHeld)
            return;
        asset.ForgetRead();
        if (asset.Obj is not { } obj)
            return;
        asset.Obj = null;
        m_objects.Remove(obj);
        if (obj is SceneObject template)
            template.DestroyNow();
        else
            (obj as IDisposable)?.Dispose();
    }

    /// <summary>
    /// A screen loads what it never downloaded: a mistake in the program that would show as holes in the screen.
    /// </summary>
    private static void LogUnverified(AppAssetBundle asset) => App.LogFatal(
        $"未ダウンロードです: {asset.Name}/{Sys.GetLastScene}" +
        $"/残り:{PluginManager.GetStorageEmpty() / 1048576.0:0.00}MB" +
        $"/NetworkError:{DialogNetworkError.IsActive}/ResourceError:{DialogResourceError.IsActive}");
}
