using System.Collections;
using K7.Engine.Assets;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// The queue of downloads. All work happens on other threads; a frame looks at each order, sends up to three more, and
/// tells the display how far they are. Finished orders stay until all are finished, so that the display can count them.
/// </summary>
public sealed partial class AppAssetManager
{
    private const int SendCountMax = 3;
    private const string EarlyTag = "TagEarly";

    private readonly List<AppAssetOrder> m_orders = [];

    /// <summary>
    /// The sprite sheets and the loaded templates that downloads have named, and what is wanted early, since
    /// <see cref="BeginScreen"/>.
    /// </summary>
    private readonly HashSet<AppAssetBundle> m_early = [];

    private bool m_isLock;

    public bool IsDownload => m_orders.Count > 0;

    /// <summary>
    /// Fetches a file of the catalogue and what it needs, unless they are here. Fails at once when the catalogue lacks it.
    /// </summary>
    /// <param name="finishDel">Runs with the file's path when the file itself is here, at once if it is.</param>
    public AppResourceManager.Request Download(string path, string tagName, Action<string>? finishDel)
    {
        if (AssetsAt(path) is [var first, .. var others])
        {
            var namesakes = Array.ConvertAll(others, other => DownloadWithNeeds(other, tagName, null));
            var request = DownloadWithNeeds(first, tagName, finishDel);
            request.AddChild(namesakes);
            return request;
        }
        // What the program itself carries is not missing; all else goes on the list of what the content still lacks.
        var isCarried = AssetEndings.Completions(path).Append(path).Any(GameRun.Current.BuiltIn.Paths.Contains);
        if (m_assets.Count > 0 && !isCarried)
            Log.Missing("asset", path);
        finishDel?.Invoke(path);
        return AppResourceManager.Request.Done(isCarried ? AppResource.ErrorType.None : AppResource.ErrorType.FileNotFound);
    }

    private AppResourceManager.Request DownloadWithNeeds(AppAsset asset, string tagName, Action<string>? finishDel)
    {
        if (asset is not AppAssetBundle bundle)
            return asset.Download(tagName, finishDel);
        m_early.UnionWith(bundle.Needs.Where(static need => AssetEndings.KindOf(need.Name) == AssetKind.Atlas));
        if (bundle.Obj is SceneObject)
            m_early.Add(bundle);
        return BundleManager.Download(tagName, bundle, finishDel);
    }

    /// <summary>The downloads from here on are those of the next screen.</summary>
    public void BeginScreen()
    {
        BundleManager.ReleaseTags(EarlyTag);
        m_early.Clear();
    }

    /// <summary>Names a picture, or a template with all its pictures, that the next screen shows as soon as it starts.</summary>
    public void WantEarly(string path) => m_early.UnionWith(AssetsAt(path).OfType<AppAssetBundle>()
        .SelectMany(asset => asset.Needs.Append(asset))
        .Where(asset => AssetEndings.KindOf(asset.Name) is AssetKind.Picture or AssetKind.Template));

    /// <summary>
    /// Loads those and the next screen's sprite sheets while the old screen shows, once they are here. The pictures of
    /// templates that were loaded before may have been put away, and come back.
    /// </summary>
    public IEnumerator LoadEarly()
    {
        foreach (var load in m_early.ToList().ConvertAll(asset => AssetEndings.KindOf(asset.Name) switch
        {
            AssetKind.Atlas => BundleManager.LoadAsync<Atlas>(EarlyTag, asset, null),
            AssetKind.Template => BundleManager.LoadAsync<SceneObject>(EarlyTag, asset, Drawable.FetchAll),
            _ => BundleManager.LoadAsync<Texture>(EarlyTag, asset, null),
        }))
            yield return load;
    }

    /// <summary>Fetches any file. Its failure is shown.</summary>
    /// <param name="pathStorage">The file's full path, in one of the game's own folders.</param>
    public AppResourceManager.Request DownloadUrl(string url, string pathStorage, string tagName, Action<string>? finishDel) =>
        Download(url, pathStorage, tagName, finishDel, withUI: true);

    /// <summary>The same without a word to the player.</summary>
    public AppResourceManager.Request DownloadUrlNoUI(
        string url, string pathStorage, string tagName, Action<string>? finishDel) =>
        Download(url, pathStorage, tagName, finishDel, withUI: false);

    /// <summary>While locked, nothing is sent, received or loaded.</summary>
    public void LockDownload(bool isLock) => m_isLock = isLock;

    public void Update()
    {
        if (m_isLock)
            return;
        updateOrder();
        BundleManager.updateAsync();
        BundleManager.updateQueue();
    }

    public AppAssetOrder.Info GetOrderInfo()
    {
        var info = new AppAssetOrder.Info { totalCount = m_orders.Count };
        AppAssetOrder? now = null;
        foreach (var order in m_orders)
        {
            if (order.IsDone)
            {
                info.finishCount++;
            }
            else
            {
                now ??= order;
                if (!order.IsNoUI)
                    info.uiCount++;
            }
            info.totalProgress += order.Progress;
            info.totalSize += order.Size;
            info.totalSizeMax += order.SizeMax;
        }
        if (info.totalSizeMax == 0)
            info.totalProgress /= Math.Max(1, info.totalCount);
        else if (DownloadProgress.ParcentFlag)
            info.totalProgress = (float)info.finishCount / Math.Max(1, DownloadProgress.maxMFCout);
        else
            info.totalProgress = (float)info.totalSize / info.totalSizeMax;
        now ??= m_orders is [.., var last] ? last : null;
        if (now is not null)
            (info.nowProgress, info.nowSize, info.nowSizeMax) = (now.Progress, now.Size, now.SizeMax);
        return info;
    }

    /// <summary>Gives up every download and load.</summary>
    public void AbortAll()
    {
        BundleManager.AbortAll();
        foreach (var order in m_orders)
            order.Cancel();
        foreach (var order in m_orders)
            order.Abort();
        m_orders.Clear();
        AppDownloadProgress.Off();
    }

    /// <summary>Gives up the downloads that the player doesn't see.</summary>
    public void AbortNoUIAll()
    {
        foreach (var order in m_orders)
            if (order.IsNoUI)
                order.Abort();
    }

    public void CancelOrder() => m_orders.ForEach(static order => order.Cancel());

    public void RetryOrder() => m_orders.ForEach(static order => order.Retry());

    public void FreezeOrder() => m_orders.ForEach(static order => order.Freeze());

    internal void Add(AppAssetOrder order) => m_orders.Add(order);

    private void AbortOrders(string tagName)
    {
        foreach (var order in m_orders)
            order.Abort(tagName);
    }

    private AppResourceManager.Request Download(string url, string file, string tagName, Action<string>? finishDel, bool withUI)
    {
        if (!AppPath.IsOwn(file))
        {
            Log.Warning($"{url} would be saved to {file}.");
            return AppResourceManager.Request.Done(AppResource.ErrorType.Write);
        }
        // Two who write the same file would spoil it for both.
        var order = m_orders.Find(other => other.File == file && !other.IsDone && !other.IsFreeze);
        if (order is null)
            m_orders.Add(order = new AppAssetOrder(file, url, file, asset: null, !withUI));
        return order.Add(tagName, finishDel, withUI);
    }

    private void updateOrder()
    {
        if (m_orders.Count == 0)
            return;
        // Callbacks may add orders, and an abort may empty the list.
        for (var i = 0; i < m_orders.Count; i++)
            m_orders[i].Update();
        var sent = 0;
        for (var i = 0; i < m_orders.Count && sent < SendCountMax; i++)
            if (m_orders[i] is { IsDone: false, IsSend: false } order)
            {
                order.Send();
                sent++;
            }
        if (m_orders.TrueForAll(static order => order.IsDone))
        {
            m_orders.Clear();
            AppDownloadProgress.Off();
            return;
        }
        var info = GetOrderInfo();
        if (info.uiCount == 0)
        {
            AppDownloadProgress.Off();
            return;
        }
        if (!AppDownloadProgress.IsOn)
            AppDownloadProgress.OnShort();
        AppDownloadProgress.SetProgress(info);
    }
}
