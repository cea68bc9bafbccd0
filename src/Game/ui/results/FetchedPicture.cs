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

    public static void Show(Picture picture, string path, string? tagName) =>
        picture.Object.GetOrAddComponent<FetchedPicture>().Fetch(path, tagName);

    protected override void Tick()
    {
        if (_request is not { IsDone: true } request)
            return;
        _request = null;
        if (!request.IsError)
            Load();
    }

    private void Fetch(string path, string? tagName)
    {
        (_path, _tagName, _request) = (path, tagName, null);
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
                if (Alive(this) && path == _path)
                    Show(texture);
            },
            path, _tagName);
    }

    private void Show(Texture? texture) => GetComponent<Picture>()!.Texture = texture;
}
