namespace K7.Engine.Assets;

/// <summary>Where templates get the assets that they name: pictures, sheets, fonts, other templates.</summary>
public interface IAssetSource
{
    /// <summary>The asset at the path as an object of the type, or nothing when there is none.</summary>
    object? Load(Type type, string path);
}
