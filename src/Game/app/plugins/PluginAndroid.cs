namespace K7.Game;

/// <summary>The part of <see cref="PluginManager"/> that keeps something: the web page that was opened last.</summary>
public sealed class PluginAndroid : MonoSingleton<PluginAndroid>
{
    private static readonly PerGame<PluginWebViewObject?> m_webViewObject = new();

    public static void WebViewCreate(string url, int left, int top, int right, int bottom)
    {
        var page = m_webViewObject.Value = new SceneObject("WebViewObject").AddComponent<PluginWebViewObject>();
        page.Init(null, false, null);
        page.SetMargins(left, top, right, bottom);
        page.SetVisibility(true);
        page.LoadURL(url.Replace(" ", "%20"));
    }
}
