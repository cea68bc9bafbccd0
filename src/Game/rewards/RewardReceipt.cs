namespace K7.Game;

/// <summary>Tells what missions have sent to the present box, and offers the way there.</summary>
public sealed class RewardReceipt
{
    public const string PathMany = "Prefab/UI/Challenge/DialogContM_ReceiveReward";

    private readonly KeptDialog<UIDialogSimple> _one;
    private readonly KeptDialog<UIDialog> _many;

    /// <param name="closed">Runs when the left button has closed the dialog.</param>
    /// <param name="toPresents">Runs when the right one has.</param>
    public RewardReceipt(string title, string tag, Action? closed, Action toPresents)
    {
        var way = SysString.GetCommon(FixedStringAppStringCmn.ID.ToPresent);
        _one = new(() => UIDialogManager.CreateSimple_LMi_LPo(
            UIDialog.Icon.Reward, title, "", SysString.Close, _ => _one!.Out(closed), way, _ => _one!.Out(toPresents),
            App.UI.Front, tag));
        _many = new(() => UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.Reward, title, PathMany, UIDialog.Button.L_Mi_Po, SysString.Close,
            _ => _many!.Out(closed), way, _ => _many!.Out(toPresents), App.UI.Front, tag));
    }

    public void ShowOne(string text)
    {
        _one.Dialog.Text = text;
        _one.In();
    }

    public void ShowMany(string? text, bool hasEventPoints)
    {
        _many.Dialog.ui!.GetComponent<UIDialogReceiveMany>()!.Setup(text ?? "", hasEventPoints);
        _many.In();
    }

    /// <summary>Puts the pictures above the one that is open.</summary>
    public void ShowGoods(params IEnumerable<Sys.RewardItem> goods) =>
        (_one.IsOpen ? _one.Dialog : _many.Dialog).ShowGoods(goods);
}
