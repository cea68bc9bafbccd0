namespace K7.Game;

/// <summary>The half that asks the asset server's catalogue. Until the catalogue is there, everything comes from the program.</summary>
public sealed partial class AppResourceManager
{
    public static AppAssetManager? AssetManager => null;

    public static uint Version => 0;

    /// <summary>Whether only what came with the program counts, because no catalogue is in use yet.</summary>
    public static bool IsLocalOnly { get; set; } = true;

    public static bool IsDownload => false;

    public static bool IsDownloaded(string path) => false;

    public static void ReleaseTags(string tagName)
    {
    }

    /// <summary>Forgets the stored catalogue, so that the next start-up fetches it again.</summary>
    public static void DeleteSaveData()
    {
        AppSaveDataManager.DeleteString("ManifestChecksum");
        AppSaveDataManager.DeleteInt("ManifestVersion");
        AppSaveDataManager.Save();
        IsLocalOnly = true;
    }

    public static void Setup()
    {
    }
}

/// <summary>The catalogue and its orders.</summary>
public abstract class AppAssetManager
{
    public abstract void AbortAll();

    public abstract void AbortNoUIAll();
}
