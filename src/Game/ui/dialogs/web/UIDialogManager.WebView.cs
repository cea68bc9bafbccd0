namespace K7.Game;

/// <summary>Dialogs around web pages, as the screens ask for them.</summary>
public abstract partial class UIDialogManager
{
    /// <inheritdoc cref="UIDialogManagerBase.createWebView(Action?, AppWebViewManager.webViewType, string?, string?)"/>
    public static UIDialogWebView CreateWebView(
        Action? animeFinishDel, AppWebViewManager.webViewType webViewType, string? tagName, string? url = null) =>
        createWebView(animeFinishDel, webViewType, tagName, url);

    /// <inheritdoc cref="UIDialogManagerBase.createWebViewParameter"/>
    public static UIDialogWebView CreateWebViewParameter(
        Action? animeFinishDel, UIDialog.ParameterType type, string? url, int id, string? tagName) =>
        createWebViewParameter(animeFinishDel, type, url, id, tagName);
}
