using K7.Engine.Input;
using Page = K7.Game.AppWebViewManager.webViewType;

namespace K7.Game;

/// <summary>The way to three pages: what to read before writing, the terms, and where to write.</summary>
public sealed class UIDialogSupport : UIDialog
{
    /// <summary>Opens a page that is only there to be read: a link to a screen closes it and leads nowhere.</summary>
    public static void ShowPage(UIDialog page)
    {
        // All pages share one handler, so whoever opens takes it.
        AppWebViewManager.SetOnPressCallBack((_, _, _) => page.Out(_ => AppWebViewManager.WebViewHide()));
        page.In();
    }

    public void Additional(string? tagName)
    {
        if (ui?.GetComponent<UIDialogSupportItem>() is not { } content)
            return;
        Offer(content.btn01Col, Page.BeforeInquiry, tagName, ShowPage);
        Offer(content.btn03Col, Page.Terms, tagName, ShowPage);
        Offer(content.btn04Col, Page.InquiryWindow, tagName, static page =>
        {
            AppWebViewManager.SetOnPressCallBack(null);
            page.In();
        });
    }

    private static void Offer(BoxCollider button, Page kind, string? tagName, Action<UIDialog> show)
    {
        var page = new KeptDialog<UIDialogWebView>(() => UIDialogManager.CreateWebView(null, kind, tagName, ""));
        AppClickSoundEventClick.Get(button.Object).Clicked += _ => show(page.Dialog);
    }
}
