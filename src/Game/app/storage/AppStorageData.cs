namespace K7.Game;

/// <summary>A data asset that names a place in the storage.</summary>
[Authored]
public sealed class AppStorageData
{
    public string path = "";
}
