/*
 * Runs in two passes over the show's table, both on one request. downloadSheetPlace orders each
 * listed file and waits; downloadFileTimeline then goes through the same entries, and
 * getResourceTimeline picks by kind the reader that orders what the file names. The second pass
 * has to follow the first, because it opens files that the first has fetched. The show's table
 * must be loaded before, or both passes find nothing.
 */
using System.Collections;
using Kind = K7.Game.kPerformanceDownloadType;

namespace K7.Game;

public sealed partial class PerformanceDownloadFacade
{
    /// <summary>Fetches all that a show's table lists, and then all that the timelines' own tables name.</summary>
    public sealed class DownloadAssetMaster(PerformanceData m_data, int[] m_charaIds, string m_tagName, DownloadRequest m_request)
    {
        public IEnumerator GetResource()
        {
            yield return downloadSheetPlace();
            // A table that hasn't come can't be read.
            if (!m_request.HasFailed)
                yield return downloadFileTimeline();
        }

        /// <summary>
        /// The director prefab is ordered along with the entries, so two entries make three paths.
        /// </summary>
        public void directorHelperDownload(PerformanceDownloadScriptableData[] group) => m_request.Add(
            [PlayableDirectorHelperManager.PATH_DirectorPrefab, .. group.Select(entry => entry.resourcePath)], m_tagName);

        public void getResourceTimeline(Kind kind, string path, int[] charaIds)
        {
            // Only these five kinds are read for further files; for the others this is null and
            // nothing more is ordered.
            DownloadAssetBase? named = kind switch
            {
                Kind.TimelineSoundFile => new AssetSound(m_request),
                Kind.TimelineVoiceFile => new AssetVoice(m_request).Set(charaIds),
                Kind.TimelineMessageInfoFile => new AssetMessageInfo(m_request),
                Kind.TimelineEmoIconFile => new AssetEmoIcon(m_request),
                Kind.TimelineShowLabelInfoFile => new AssetShowLabel(m_request),
                _ => null,
            };
            named?.Download(path, m_tagName);
        }

        private IEnumerator downloadSheetPlace()
        {
            foreach (var (kind, entries) in m_data.Asset.All)
            {
                if (kind is Kind.TimelineDirectorAll or Kind.TimelineDirectorList)
                    directorHelperDownload(entries);
                else
                    Array.ForEach(entries, entry => m_request.Download(entry.resourcePath, m_tagName));
                // Spreads the orders out, one kind between two yields.
                yield return null;
            }
            yield return m_request.Check(null);
        }

        private IEnumerator downloadFileTimeline()
        {
            foreach (var (kind, entries) in m_data.Asset.All)
                foreach (var entry in entries)
                {
                    getResourceTimeline(kind, entry.resourcePath, m_charaIds);
                    // At most one table is read between two yields.
                    yield return null;
                }
            yield return m_request.Check(null);
        }
    }
}
