namespace K7.Game;

/// <summary>What can go wrong with an asset.</summary>
public static class AppResource
{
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

    public static bool IsError(ErrorType type) => type != ErrorType.None;
}
