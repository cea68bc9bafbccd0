namespace K7.Game;

/// <summary>What downloads and loads have in common.</summary>
public static class AppResource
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

    public static bool IsError(ErrorType type) => type != ErrorType.None;

    /// <summary>
    /// Stops all downloads and asks the player what next: to try again, or to go back to the title. After a damaged file
    /// only the title is left. Further failures wait for the answer.
    /// </summary>
    /// <param name="path">The file, for the developer alone.</param>
    public static void OpenErrorDialog(ErrorType type, string path)
    {
        if (DialogResourceError.IsActive || type is ErrorType.None or ErrorType.Abort)
            return;
        App.LogWarning($"Download: {type} {path}");
        var assets = AppResourceManager.AssetManager;
        if (type == ErrorType.Hash)
        {
            assets?.FreezeOrder();
            DialogResourceError.OpenTop(type);
            return;
        }
        assets?.CancelOrder();
        DialogResourceError.OpenRetryTop(
            type, assets is null ? null : assets.RetryOrder, assets is null ? null : assets.FreezeOrder);
    }
}
