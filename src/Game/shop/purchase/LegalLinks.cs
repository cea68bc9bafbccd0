/*
 * Wires each of two buttons to a web view dialog of its own, one for the Settlement page and one
 * for the Specified page.
 */
namespace K7.Game;

/// <summary>The two buttons below what is sold, which open the legal pages.</summary>
public sealed class LegalLinks : Component
{
    [Authored] private CommonButton btn01Col = null!;
    [Authored] private CommonButton btn02Col = null!;

    protected override void Wake()
    {
        Link(btn01Col, AppWebViewManager.webViewType.Settlement);
        Link(btn02Col, AppWebViewManager.webViewType.Specified);
    }

    private void Link(CommonButton button, AppWebViewManager.webViewType page)
    {
        // Made once per button and captured by its delegate, so repeated taps reach the same
        // KeptDialog.
        var dialog = new KeptDialog<UIDialogWebView>(() =>
            UIDialogManager.CreateWebView(null, page, AppTag.GetParentTagName(Object), ""));
        button.SetDelegate(_ => dialog.In());
    }
}
