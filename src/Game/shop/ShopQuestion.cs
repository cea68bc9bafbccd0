using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>A kept question. No closes it; it stays open for Yes, whose action closes it in its own time.</summary>
public sealed class ShopQuestion
{
    private readonly KeptDialog<UIDialogSimple> _kept;
    private Action? _yes, _no;

    /// <param name="isCancelOk">Its buttons say Cancel and OK.</param>
    public ShopQuestion(Func<string?> tagName, bool isCancelOk = false, UIDialog.Icon icon = UIDialog.Icon.Caution) =>
        _kept = new(() => UIDialogManager.CreateSimple_Ne_Po(
            icon, "", "", isCancelOk ? UIDialog.ButtonLabel.Cancel : UIDialog.ButtonLabel.No, _ => Out(_no),
            isCancelOk ? UIDialog.ButtonLabel.Ok : UIDialog.ButtonLabel.Yes, _ => _yes?.Invoke(), App.UI.Fore, tagName()));

    /// <param name="no">Runs once No has closed it.</param>
    public void In(DialogId title, string text, Action yes, Action? no = null)
    {
        (_yes, _no) = (yes, no);
        _kept.Dialog.SetTitleText(SysString.GetDialog(title));
        _kept.Dialog.Text = text;
        _kept.In();
    }

    /// <summary>Says that the gems don't suffice, and offers to get some.</summary>
    public void OfferGems(Action buy) =>
        In(DialogId.Di_Dialog_Recov_Title05, SysString.GetDialog(DialogId.Di_Dialog_Recov_Text08), () => Out(buy));

    public void Out(Action? finished = null) => _kept.Out(finished);
}
