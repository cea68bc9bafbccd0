using System.Collections;
using Kind = K7.Game.kPerformanceDownloadType;

namespace K7.Game;

/// <summary>The steps in which a show is fetched. Each of them ends, and all count together whether something is missing.</summary>
public sealed class PerformanceDownloadFacade(PerformanceData m_data, string m_tagName)
{
    private readonly DownloadWait m_request = new();

    public bool HasFailed => m_request.HasFailed || m_data.Asset.Asset is null;

    public IEnumerator CreateMaster()
    {
        yield return downloadWait(m_data.GetPathMaster(), null);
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

    /// <summary>All that the table lists, and then all that the timelines' own tables name.</summary>
    public IEnumerator GetAssetMaster(PerformanceData data)
    {
        getPaths([PlayableDirectorHelperManager.PATH_DirectorPrefab]);
        foreach (var entries in data.Asset.All.Values)
        {
            getPaths(entries.Select(entry => entry.resourcePath));
            yield return null;
        }
        yield return m_request;
        if (HasFailed)
            yield break;
        var charaIds = data.Unit?.GetCharaIds() ?? [];
        foreach (var (kind, entries) in data.Asset.All)
            getPaths(entries.SelectMany(entry => getResourceTimeline(kind, entry.resourcePath, charaIds)));
        yield return m_request;
    }

    public void download(string path, Action<string>? handler) => m_request.Add(AppResourceManager.Download(path, m_tagName, handler));

    public IEnumerator downloadWait(string path, Action<string>? handler)
    {
        download(path, handler);
        yield return m_request;
    }

    private IEnumerable<string> getResourceTimeline(Kind kind, string path, int[] charaIds) => kind switch
    {
        Kind.TimelineSoundFile => TimelineFiles.OfSounds(path, m_tagName),
        Kind.TimelineVoiceFile => TimelineFiles.OfVoices(path, charaIds, m_tagName),
        Kind.TimelineMessageInfoFile => TimelineFiles.OfBalloons(path, m_tagName),
        Kind.TimelineEmoIconFile => TimelineFiles.OfIcons(path, m_tagName),
        Kind.TimelineShowLabelInfoFile => TimelineFiles.OfLabels(path, m_tagName),
        _ => [],
    };
}
