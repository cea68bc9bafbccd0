using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Shows a picture that may not be on the device yet: what the shop offers changes after its screen has downloaded. No frame waits for
/// it: unless it is loaded already, it shows some frames later.
/// </summary>
public sealed class FetchedPicture : Component
{
    private AppResourceManager.Request? _request;
    private string _path = "";
    private string? _tagName;
    private bool _isAwaited;

    public static void Show(Picture picture, string path, string? tagName) =>
        picture.Object.GetOrAddComponent<FetchedPicture>().Fetch(path, tagName);

    /// <summary>Whether it is still to come. One that can't be had isn't.</summary>
    public static bool IsAwaited(Picture picture) => picture.GetComponent<FetchedPicture>() is { _isAwaited: true };

    protected override void Tick()
    {
        if (_request is not { IsDone: true } request)
            return;
        _request = null;
        if (request.IsError)
            _isAwaited = false;
        else
            Load();
    }

    private void Fetch(string path, string? tagName)
    {
        (_path, _tagName, _request, _isAwaited) = (path, tagName, null, true);
        if (AppResourceManager.IsDownloaded(path))
        {
            Load();
            return;
        }
        Show(null);
        _request = AppResourceManager.Download(path, tagName ?? AppTag.Dynamic);
    }

    private void Load()
    {
        var path = _path;
        Show(null);
        AppResourceManager.LoadAsync<Texture>(
            texture =>
            {
                if (!Alive(this) || path != _path)
                    return;
                Show(texture);
                _isAwaited = false;
            },
            path, _tagName);
    }

    private void Show(Texture? texture) => GetComponent<Picture>()!.Texture = texture;
}
