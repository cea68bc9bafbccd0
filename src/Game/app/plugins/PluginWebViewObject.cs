namespace K7.Game;

/// <summary>A web page in the scene; it ends with its object.</summary>
public sealed class PluginWebViewObject : Component
{
    private static readonly PerGame<Func<PluginWebViewObject, bool, IPluginWebView?>> s_plugin =
        new(() => AppWebViewManager.CreatePluginView);

    private Action<string>? onJS;
    private Action<string>? onError;
    private bool visibility;
    private IPluginWebView? webView;
    private bool mIsKeyboardVisible;

    /// <summary>Makes the view behind a component: the view that reports to it, transparent or not.</summary>
    public static Func<PluginWebViewObject, bool, IPluginWebView?> Plugin
    {
        get => s_plugin.Value;
        set => s_plugin.Value = value;
    }

    public bool IsKeyboardVisible => mIsKeyboardVisible;

    public void Init(Action<string>? cb, bool transparent, Action<string>? err)
    {
        onJS = cb;
        onError = err;
        webView = Plugin(this, transparent);
    }

    public void SetMargins(int left, int top, int right, int bottom) => webView?.SetMargins(left, top, right, bottom);

    /// <summary>The margins alone place the view.</summary>
    public void SetCenterPositionWithScale(Vector2 center, Vector2 scale)
    {
    }

    public void SetVisibility(bool v)
    {
        visibility = v;
        webView?.SetVisibility(v);
    }

    public bool GetVisibility() => visibility;

    public void LoadURL(string url) => webView?.LoadURL(url);

    public void EvaluateJS(string js) => webView?.LoadURL("javascript:" + js);

    /// <summary>The page sends a message.</summary>
    public void CallFromJS(string message) => onJS?.Invoke(message);

    public void CallOnError(string message) => onError?.Invoke(message);

    public void SetKeyboardVisible(string pIsVisible) => mIsKeyboardVisible = pIsVisible == "true";

    protected override void Destroyed()
    {
        webView?.Destroy();
        webView = null;
    }
}
