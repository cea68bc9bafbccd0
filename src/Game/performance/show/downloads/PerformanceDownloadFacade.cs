/*
 * Gives the steps of fetching a show a method each, all adding to the one m_request so that
 * HasFailed covers them together. CreateMaster must come before GetAssetMaster, which walks the
 * table that it loads. GetPaths, GetSdChr and GetBGM only place orders, while CreateMaster and
 * GetAssetMaster also wait.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The steps in which a show is fetched. Each ends, and together they tell whether something is missing.</summary>
public sealed partial class PerformanceDownloadFacade(PerformanceData m_data, string m_tagName)
{
    private readonly DownloadRequest m_request = new();

    /// <summary>
    /// Without a table this is true even if no download has failed.
    /// </summary>
    public bool HasFailed => m_request.HasFailed || m_data.Asset.Asset is null;

    public IEnumerator CreateMaster()
    {
        yield return downloadWait(m_data.GetPathMaster(), null);
        // Reads the table again now that the wait is over, and puts the cast in its order.
        m_data.LoadAsset();
    }

    /// <summary>Orders the music of the cast screen, and tells its sheet.</summary>
    public string GetBGM(PerformanceDownloadScriptableObject? asset)
    {
        if (asset?.bgmList is not [var music, ..])
            return "";
        downloadSound(music.downloadPath, music.streaming);
        return music.cueSheetName;
    }

    public void downloadSound(string path, bool streaming) => getPaths(TimelineFiles.OfSheet(path, streaming));

    public void GetPaths() => getPaths(PerformanceData.PrefabPaths);

    public void getPaths(IEnumerable<string> paths) => m_request.Add(paths.Distinct(), m_tagName);

    public IEnumerator GetSdChr()
    {
        getPaths(m_data.Unit?.GetSdChrPaths() ?? []);
        yield return null;
    }

    /// <summary>
    /// The character ids are taken at the call and not when the enumerator runs, so calling this
    /// after CreateMaster gives them in the table's order.
    /// </summary>
    public IEnumerator GetAssetMaster(PerformanceData data) =>
        new DownloadAssetMaster(data, data.Unit?.GetCharaIds() ?? [], m_tagName, m_request).GetResource();

    public void download(string path, Action<string>? handler) =>
        m_request.Add(AppResourceManager.Download(path, m_tagName, handler));

    public IEnumerator downloadWait(string path, Action<string>? handler)
    {
        download(path, handler);
        yield return m_request.Check(null);
    }

    /// <summary>All that has been ordered for one show.</summary>
    public sealed class DownloadRequest : DownloadWait
    {
        public void Download(string path, string tagName) => Add(AppResourceManager.Download(path, tagName));

        public IEnumerator Check(Action? finish) => Start(finish);
    }
}
