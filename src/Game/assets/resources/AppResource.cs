namespace K7.Game;

/// <summary>What downloads and loads have in common.</summary>
public static partial class AppResource
{
    /// <summary>What can go wrong on the way from the asset server to a loaded asset.</summary>
    public enum ErrorType
    {
        None,
        Storage,
        Write,
        FileNotFound,
        Web,
        TimeOut,
        Abort,
        ZeroByte,
        Hash,
        NoAssetBundle,
        NoObject,
    }
}
