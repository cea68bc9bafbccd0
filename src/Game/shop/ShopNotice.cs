using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>A kept notice with a Close button. Title, text and what comes after it are given anew at each opening.</summary>
public sealed class ShopNotice
{
    private readonly KeptDialog<UIDialogSimple> _kept;
    private Action? _after;

    /// <param name="tagName">Asked when the dialog is made.</param>
    public ShopNotice(Func<string?> tagName, App.UI layer = App.UI.Fore, UIDialog.Icon icon = UIDialog.Icon.Caution) =>
        _kept = new(() => UIDialogManager.CreateSimple_Close(icon, "", "", _ => _kept!.Out(_after), layer, tagName()));

    public UIDialogSimple Dialog => _kept.Dialog;

    public void In(DialogId title, DialogId text, Action? after = null, Action? opened = null) =>
        In(SysString.GetDialog(title), SysString.GetDialog(text), after, opened);

    public void In(string title, string text, Action? after = null, Action? opened = null)
    {
        _after = after;
        Dialog.SetTitleText(title);
        Dialog.Text = text;
        _kept.In(opened);
    }
}
