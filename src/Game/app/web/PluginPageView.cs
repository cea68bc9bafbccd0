using K7.Engine.Assets;

namespace K7.Game;

/// <summary>A second page view for <see cref="PluginWebViewObject"/>. Nobody learns through it who the player is.</summary>
internal sealed class PluginPageView : IPluginWebView
{
    private readonly PageView _view;
    private readonly Widget _area;

    /// <param name="model">The view that it is made like.</param>
    public PluginPageView(PageView model, PluginWebViewObject owner, bool transparent)
    {
        var layer = model.Object.Parent!;
        var ground = new SceneObject("PluginWebView", layer) { Layer = layer.Layer }.AddComponent<Sprite>();
        (ground.Atlas, ground.SpriteName) = (AppResourceManager.Load<Atlas>("UI/common.atlas", AppTag.Static), "White");
        _area = ground;
        _area.Object.SetActive(false);
        _area.Alpha = transparent ? 0 : 1;
        _view = model.Object.Copy(layer, active: false).GetComponent<PageView>()!;
        _view.Clear();
        _view.Followed = link =>
        {
            if (link.Scheme is "http" or "https")
                LoadURL(link.AbsoluteUri);
            else
                owner.CallFromJS(link.OriginalString);
        };
    }

    public void SetMargins(int left, int top, int right, int bottom)
    {
        var screen = Stage.Current.Screen;
        _area.Size = new Vector2(screen.Width, screen.Height) - new Vector2(left + right, top + bottom) / screen.Scale;
        _area.Object.LocalPosition = new Vector3(left - right, bottom - top, 0) / 2 / screen.Scale;
        _view.Cover(_area);
    }

    public void SetVisibility(bool visible)
    {
        _area.Object.SetActive(visible);
        _view.Object.SetActive(visible);
    }

    /// <summary>Pages run no scripts here; what is no safe address leaves the page as it is.</summary>
    public void LoadURL(string url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && Http.IsSafe(address))
            _view.Load(address, []);
    }

    public void Destroy()
    {
        _area.Object.Destroy();
        _view.Object.Destroy();
    }
}
