using System.Globalization;
using K7.Api;
using K7.Engine.Assets;

namespace K7.Game;

/// <summary>
/// The catalogue: the server's manifest, of which a copy is kept. A new one replaces it entry by entry, and files that it
/// lists unchanged stay.
/// </summary>
public sealed partial class AppAssetManager
{
    private const string KeyChecksum = "ManifestChecksum";
    private const string KeyVersion = "ManifestVersion";

    /// <summary>To sum up so many bytes takes part of a millisecond.</summary>
    private const int LargeFile = 1 << 18;

    private static string PathManifest => PathPrivate + "manifest";

    private static string PathManifestTemp => PathPrivate + "manifest.temp";

    /// <summary>Takes the kept manifest over, when it is the one that was kept and this program can read it.</summary>
    public void LoadStorageManifest()
    {
        if (!File.Exists(PathManifest))
        {
            DeleteSaveData();
            return;
        }
        var (manifest, checksum) = Read(PathManifest);
        if (manifest is not null && getChecksum() is { } kept && kept.Checksum == checksum
            && kept.Version >= App.ManifestSupportVersion)
        {
            TakeOver(manifest);
            return;
        }
        Delete(PathManifest);
        DeleteSaveData();
    }

    /// <summary>Whether a manifest is kept. What is no proper note of one is forgotten.</summary>
    public bool IsManifestChecksum() => getChecksum() is not null;

    /// <summary>Fetches the manifest, unless one is kept.</summary>
    public void DownloadManifest()
    {
        IsLocalOnly = !IsManifestChecksum();
        if (IsLocalOnly)
            DownloadUrl(UrlRoot + "manifest", PathManifestTemp, AppTag.Singleton, setupManifest);
    }

    /// <summary>Puts a downloaded manifest in force. When that fails, the dialog says so and nothing has changed.</summary>
    public void setupManifest(string path)
    {
        if (!File.Exists(path))
        {
            AppResource.OpenErrorDialog(AppResource.ErrorType.FileNotFound, path);
            return;
        }
        var (manifest, checksum) = Read(path);
        if (manifest is null)
        {
            Delete(path);
            AppResource.OpenErrorDialog(AppResource.ErrorType.NoAssetBundle, path);
            return;
        }
        try
        {
            VirusScanner.Outlast(() => File.Move(path, PathManifest, overwrite: true));
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            Log.Warning(e.Message);
            AppResource.OpenErrorDialog(AppResource.ErrorType.FileNotFound, path);
            return;
        }
        TakeOver(manifest);
        AppSaveDataManager.SetString(KeyChecksum, checksum.ToString(CultureInfo.InvariantCulture));
        AppSaveDataManager.SetInt(KeyVersion, (int)manifest.version);
        AppSaveDataManager.Save();
        IsLocalOnly = false;
    }

    /// <summary>Lets the next start-up fetch the manifest anew. Until then the present one stays in force.</summary>
    public void ForgetManifest()
    {
        AppSaveDataManager.DeleteString(KeyChecksum);
        AppSaveDataManager.DeleteInt(KeyVersion);
        AppSaveDataManager.Save();
    }

    /// <summary>The same, and loads nothing from the server's files any more.</summary>
    public void DeleteSaveData()
    {
        ForgetManifest();
        IsLocalOnly = true;
    }

    private (ulong Checksum, uint Version)? getChecksum()
    {
        if (!AppSaveDataManager.IsString(KeyChecksum) || !AppSaveDataManager.IsInt(KeyVersion))
            return null;
        if (ulong.TryParse(
            AppSaveDataManager.GetString(KeyChecksum, "None"), NumberStyles.None, CultureInfo.InvariantCulture, out var checksum))
            return (checksum, (uint)AppSaveDataManager.GetInt(KeyVersion));
        DeleteSaveData();
        return null;
    }

    /// <summary>Replaces the catalogue. Files that changed or are gone lose their copies.</summary>
    private void TakeOver(AppManifestData manifest)
    {
        BundleManager.ReleaseAll();
        var old = m_assets;
        m_assets = new Dictionary<string, AppAsset>(manifest.binarys.Length + manifest.assets.Length);
        foreach (var file in manifest.binarys)
        {
            var key = KeyOf(manifest, file);
            m_assets[key] = Keep<AppAsset>(old, key, file) ?? new AppAsset(key, file.checksum, file.size);
        }
        m_bundles = Array.ConvertAll(manifest.assets, file =>
        {
            var key = KeyOf(manifest, file);
            var asset = Keep<AppAssetBundle>(old, key, file) ?? new AppAssetBundle(key, file.checksum, file.size, file.isProtect);
            m_assets[key] = asset;
            return asset;
        });
        for (var i = 0; i < m_bundles.Length; i++)
            m_bundles[i].Dependencies = Array.ConvertAll(manifest.assets[i].dependencies, index => m_bundles[index]);
        foreach (var gone in old.Values)
            gone.Destroy();
        m_manifest = manifest;
        var large = m_assets.Values.Where(static asset => asset.Size > LargeFile).OrderBy(static asset => -asset.Size).ToArray();
        Background.Run(() => Array.ForEach(large, static asset => asset.VerifyAhead()));
    }

    private static T? Keep<T>(Dictionary<string, AppAsset> old, string key, AppManifestData.Info file) where T : AppAsset
    {
        if (!old.TryGetValue(key, out var asset) || asset is not T same || !asset.IsSame(file.checksum, file.size))
            return null;
        old.Remove(key);
        return same;
    }

    private static string KeyOf(AppManifestData manifest, AppManifestData.File file) =>
        manifest.dirs[file.dirId] is { Length: > 0 } dir ? $"{dir}/{file.name}" : file.name;

    /// <summary>
    /// Reads a manifest with its checksum. One that is damaged, or names a file outside the folder of the game's files, is
    /// none.
    /// </summary>
    private static (AppManifestData? Manifest, ulong Checksum) Read(string path)
    {
        try
        {
            var bytes = File.ReadAllBytes(path);
            if (!Container.TryOpen(bytes, out var kind, out var payload) || kind != AssetKind.Manifest)
                return default;
            var manifest = AppManifestData.FromBytes(payload);
            // Thousands of files lie in few folders: each folder is looked at once, and of a file only its name.
            if (Array.Find(manifest.dirs, dir => dir.Length > 0 && AppPath.Resolve(PathResource, dir) is null) is { } outside)
                throw new InvalidDataException($"The manifest names the folder {outside}.");
            foreach (var file in manifest.binarys.Concat(manifest.assets))
                if (!AppPath.IsName(file.name))
                    throw new InvalidDataException($"The manifest names {KeyOf(manifest, file)}.");
            return (manifest, AppAsset.GetFnv64(bytes));
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e) || e is InvalidDataException or FormatException)
        {
            Log.Warning($"{path}: {e.Message}");
            return default;
        }
    }

    private static void Delete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            Log.Warning(e.Message);
        }
    }
}
