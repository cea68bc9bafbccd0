using System.Collections;

namespace K7.Game;

public sealed partial class AppAssetManager
{
    /// <summary>Finds the files that are not here yet, by their sizes alone, on other threads.</summary>
    public sealed class DwonloadAll(IReadOnlyDictionary<string, AppAsset> assets)
    {
        /// <summary>Bytes to download.</summary>
        public long downloadFileSize { get; private set; }

        /// <summary>The paths of the files to download.</summary>
        public List<string> downloadFiles { get; } = [];

        /// <summary>To be stepped once a frame. It yields false while it looks, and true when the results are there.</summary>
        public IEnumerator Verify()
        {
            var all = assets.Values.ToArray();
            var isMissing = new bool[all.Length];
            var threads = VerifyThread.Check(all.Length, i => isMissing[i] = !all[i].SimpleVerify());
            while (threads.IsAlive)
                yield return false;
            for (var i = 0; i < all.Length; i++)
                if (isMissing[i])
                {
                    downloadFiles.Add(all[i].Name);
                    downloadFileSize += all[i].Size;
                }
            yield return true;
        }
    }
}
