using System.Formats.Tar;

namespace K7.Game;

/// <summary>
/// Unpacks the assets that a package of the game may bring along as two archives, once for each version, so that they needn't
/// be downloaded.
/// </summary>
public sealed class iOSInit : MonoSingleton<iOSInit>
{
    public const string iOSInitCheckVersion = "initVersion";
    public const string iOSInitCheckFileName = "initFile";

    private const string initAssetFile = "asset.tar";
    private const string initFirstFile = "first.tar";

    private Task<bool>? m_unpacking;

    public static string AssetPath => AppAssetManager.PathPrivate;

    public static string ResourcePath => AppAssetManager.PathResource;

    /// <summary>Where the archives lie.</summary>
    public string streamingAssetsPath { get; set; } = GameSettings.Current.ContentFolder;

    /// <summary>Whether this version's archives are unpacked already.</summary>
    public static bool getCheckFirstUse()
    {
        if (AppSaveDataManager.GetString(iOSInitCheckVersion, "0") != App.Version)
        {
            AppSaveDataManager.SetString(iOSInitCheckVersion, App.Version);
            AppSaveDataManager.SetString(iOSInitCheckFileName, "0");
            AppSaveDataManager.Save();
        }
        return AppSaveDataManager.GetString(iOSInitCheckFileName, "0") == "1";
    }

    /// <summary>Begins to unpack beside the frames, if that is still to do.</summary>
    public void InitiOS()
    {
        if (m_unpacking is null && !getCheckFirstUse())
            m_unpacking = Background.Run(GetAssetData);
    }

    /// <summary>Whether nothing is being unpacked any more.</summary>
    public bool checkThread()
    {
        // The store belongs to the main thread, so the note is made here.
        if (m_unpacking is { IsCompleted: true } unpacking)
        {
            m_unpacking = null;
            if (unpacking.Result)
            {
                AppSaveDataManager.SetString(iOSInitCheckFileName, "1");
                AppSaveDataManager.Save();
            }
        }
        return m_unpacking is null;
    }

    protected override void Tick() => checkThread();

    private bool GetAssetData()
    {
        var assets = Path.Combine(streamingAssetsPath, initAssetFile);
        var first = Path.Combine(streamingAssetsPath, initFirstFile);
        if (!File.Exists(assets) || !File.Exists(first))
            return false;
        try
        {
            // An entry that leads out of its folder fails, too.
            TarFile.ExtractToDirectory(assets, Directory.CreateDirectory(ResourcePath).FullName, overwriteFiles: true);
            TarFile.ExtractToDirectory(first, AssetPath, overwriteFiles: true);
            return true;
        }
        catch (Exception failure) when (failure is InvalidDataException or FormatException || AppPath.IsStorageFailure(failure))
        {
            App.LogError($"the archives can't be unpacked: {failure.Message}");
            return false;
        }
    }
}
