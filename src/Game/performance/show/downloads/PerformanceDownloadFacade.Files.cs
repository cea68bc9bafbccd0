/*
 * Turns each kind of timeline table into orders for the files that it names. Download hands the
 * table's path to downloadAsset, where a subclass has TimelineFiles read it and passes the
 * resulting paths to DownloadAll, which adds them to the request that the object was given.
 * Nothing here waits; that is left to whoever checks the request.
 */
namespace K7.Game;

// Those who order the files that a timeline's table names, one for each kind of table.
public sealed partial class PerformanceDownloadFacade
{
    public abstract class DownloadAssetBase(DownloadRequest Manage)
    {
        /// <param name="path">The table, which must be here.</param>
        public void Download(string path, string tagName) => downloadAsset(path, tagName);

        /// <summary>
        /// Orders the file at the path itself, without reading it as a table.
        /// </summary>
        public void download(string path, string tagName) => Manage.Download(path, tagName);

        protected abstract void downloadAsset(string path, string tagName);

        /// <summary>
        /// Repeats are removed within one call only, so two tables that name the same file both
        /// pass it on.
        /// </summary>
        protected void DownloadAll(IEnumerable<string> paths, string tagName) => Manage.Add(paths.Distinct(), tagName);
    }

    public abstract class DownloadAssetSound(DownloadRequest request) : DownloadAssetBase(request)
    {
        /// <summary>
        /// Takes the last of the sheet's files, so there must be at least one.
        /// </summary>
        public static string getSoundPath(string name, bool streaming) => TimelineFiles.OfSheet("Sound/" + name, streaming)[^1];

        public void downloadSound(string name, bool streaming, string tagName) =>
            DownloadAll(TimelineFiles.OfSheet("Sound/" + name, streaming), tagName);
    }

    public sealed class AssetSound(DownloadRequest request) : DownloadAssetSound(request)
    {
        protected override void downloadAsset(string path, string tagName) =>
            DownloadAll(TimelineFiles.OfSounds(path, tagName), tagName);
    }

    public sealed class AssetVoice(DownloadRequest request) : DownloadAssetSound(request)
    {
        private int[] m_charaIds = [];

        /// <summary>
        /// Has to come before Download, or the voices are looked up for an empty list of
        /// characters.
        /// </summary>
        public AssetVoice Set(int[] charaIds)
        {
            m_charaIds = charaIds;
            return this;
        }

        protected override void downloadAsset(string path, string tagName) =>
            DownloadAll(TimelineFiles.OfVoices(path, m_charaIds, tagName), tagName);
    }

    public sealed class AssetMessageInfo(DownloadRequest request) : DownloadAssetBase(request)
    {
        protected override void downloadAsset(string path, string tagName) =>
            DownloadAll(TimelineFiles.OfBalloons(path, tagName), tagName);
    }

    public sealed class AssetEmoIcon(DownloadRequest request) : DownloadAssetBase(request)
    {
        protected override void downloadAsset(string path, string tagName) =>
            DownloadAll(TimelineFiles.OfIcons(path, tagName), tagName);
    }

    public sealed class AssetShowLabel(DownloadRequest request) : DownloadAssetBase(request)
    {
        protected override void downloadAsset(string path, string tagName) =>
            DownloadAll(TimelineFiles.OfLabels(path, tagName), tagName);
    }
}
