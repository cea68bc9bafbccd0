using Position = K7.Game.CommonDialogButton.Position;

namespace K7.Game;

/// <summary>Asks whether to exchange things for others. It stays open until whoever asked closes it.</summary>
public sealed class UIDialogConfirmExchange : UIDialog
{
    private UIDialogConfirmExchangeMain? m_main;

    public void Init() => m_main = ui?.GetComponent<UIDialogConfirmExchangeMain>();

    /// <param name="beforeItem01">What is given, perhaps with a second kind of things.</param>
    /// <param name="afterItem01">What is received.</param>
    /// <param name="count">How many times.</param>
    public void In(
        ItemEventInfoObject? beforeItem01, ItemEventInfoObject? beforeItem02, ItemEventInfoObject? afterItem01,
        Action? onPressCancel, Action? onPressOk, int count = 1)
    {
        base.In();
        m_main?.Setup(count, beforeItem01, beforeItem02, afterItem01);
        button.SetDelegate(Position.Left, onPressCancel);
        button.SetDelegate(Position.Right, onPressOk);
    }
}
