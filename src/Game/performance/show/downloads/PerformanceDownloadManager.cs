using System.Collections;

namespace K7.Game;

/// <summary>Fetches a show: its music for the cast screen, or all of it before the ticket is paid.</summary>
public sealed class PerformanceDownloadManager(PerformanceData data, string tagName)
{
    /// <param name="finish">Runs only when nothing is missing.</param>
    /// <param name="failed">Runs otherwise.</param>
    public IEnumerator All(Action? finish, Action? failed = null)
    {
        var download = new PerformanceDownloadFacade(data, tagName);
        yield return all(download);
        (download.HasFailed ? failed : finish)?.Invoke();
    }

    /// <param name="finish">Told the music's sheet; not called for a show without a table.</param>
    public IEnumerator BGM(Action<string> finish)
    {
        var download = new PerformanceDownloadFacade(data, tagName);
        yield return download.CreateMaster();
        if (data.Asset.Asset is { } table)
            finish(download.GetBGM(table));
    }

    private IEnumerator all(PerformanceDownloadFacade download)
    {
        download.GetPaths();
        yield return download.GetSdChr();
        yield return downloadAssets(download);
    }

    private IEnumerator downloadAssets(PerformanceDownloadFacade download)
    {
        yield return download.CreateMaster();
        yield return download.GetAssetMaster(data);
    }
}
