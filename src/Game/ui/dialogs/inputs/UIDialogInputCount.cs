namespace K7.Game;

/// <summary>Asks how many. The count begins at 1 at every opening.</summary>
public sealed class UIDialogInputCount : UIDialog
{
    private UIDialogInputCountMain? m_main;

    public int inputNum => m_main?.inputNum ?? 1;

    /// <param name="isDisablePlusButton">Whether the count may not rise further.</param>
    /// <param name="getAssertText">What there is to warn of at a count.</param>
    public void Init(string? infoText, Func<int, bool>? isDisablePlusButton, Func<int, string?>? getAssertText)
    {
        m_main = ui?.GetComponent<UIDialogInputCountMain>();
        m_main?.Init(infoText, isDisablePlusButton, getAssertText);
    }

    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        m_main?.SetDefault();
        base.In(finishDel, updateDel);
    }
}
