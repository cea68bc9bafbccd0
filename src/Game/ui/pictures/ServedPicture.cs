using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A picture from the image server, such as a banner. The cache keeps it, and no tag: it belongs to whoever asked.</summary>
public static class ServedPicture
{
    private const int MostBytes = 8 << 20;

    /// <summary>Ends when the picture can be shown. One that isn't to be had, or isn't a picture, is never made.</summary>
    /// <param name="url">Its place on the image server.</param>
    /// <param name="made">Takes the picture over, while its pixels are still on their way.</param>
    /// <param name="isWanted">Asked once the file is here. If not, the pixels stay in it until somebody fetches the picture.</param>
    public static IEnumerator Fetch(
        string? url, string cachedAs, string tagName, Action<Texture> made, Func<bool>? isWanted = null)
    {
        var file = new AppFileInfoCache(cachedAs);
        var download = new DownloadWait().Add(
            AppResourceManager.DownloadUrlNoUI(SysRequest.Store.configData?.base_url_image + url, file.FullName, tagName));
        while (!download.IsDone)
            yield return null;
        if (download.HasFailed)
            yield break;
        var reading = Background.Run(() =>
            file is { Exists: true, Length: > 0 and <= MostBytes } ? PictureFile.ReadForeign(file.Read()) : null);
        while (!reading.IsCompleted)
            yield return null;
        if (reading is not { IsCompletedSuccessfully: true, Result: { } picture })
            yield break;
        var texture = Texture.FromFile(Stage.Current.Platform, picture, isWanted?.Invoke() ?? true);
        made(texture);
        while (!texture.IsReady)
            yield return null;
    }
}
