/*
 * Opens web pages in dialogs, mostly by kind through Open; the scout page uses a parameter dialog
 * instead, and one page has no dialog at all.
 */
using K7.Game;
using Kind = K7.Game.AppWebViewManager.webViewType;

namespace K7.Play.Scenes;

/// <summary>Dialogs around web pages.</summary>
public static class Pages
{
    public static void PageNews() => Open(Kind.NewsAll);

    public static void PageTerms() => Open(Kind.Terms);

    public static void PageHelp() => Open(Kind.Help);

    public static void PageBackup() => Open(Kind.BackupTwitter);

    public static void PageScout() =>
        UIDialogManager.CreateWebViewParameter(
            null, UIDialog.ParameterType.Scout, AppWebViewManager.Instance!.scoutURL, 3, Gallery.Tag).In();

    public static void PageElsewhere() => Open(Kind.Other, "https://example.org/theater");

    /// <summary>A page in a view of its own, without a dialog.</summary>
    public static void PageAlone()
    {
        PluginManager.WebViewCreate(App.FacebookURL, 200, 100, 200, 300);
        // WebViewCreate is given no tag, so its object is looked up by name below the root and
        // tied to the gallery's tag afterwards.
        AppTagManager.Attach(Engine.Scene.World.Current.Root.Find("WebViewObject")!, Gallery.Tag);
    }

    /// <summary>
    /// Only Kind.Other comes with an address; for the other kinds url stays null.
    /// </summary>
    private static void Open(Kind kind, string? url = null) => UIDialogManager.CreateWebView(null, kind, Gallery.Tag, url).In();
}
