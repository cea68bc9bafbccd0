namespace K7.Game;

/// <summary>The part of <see cref="PluginManager"/> that keeps something: the web page that was opened last.</summary>
public sealed class PluginAndroid : MonoSingleton<PluginAndroid>
{
    private static PluginWebViewObject? m_webViewObject;

    public static void WebViewCreate(string url, int left, int top, int right, int bottom)
    {
        m_webViewObject = new SceneObject("WebViewObject").AddComponent<PluginWebViewObject>();
        m_webViewObject.Init(null, false, null);
        m_webViewObject.SetMargins(left, top, right, bottom);
        m_webViewObject.SetVisibility(true);
        m_webViewObject.LoadURL(url.Replace(" ", "%20"));
    }
}
