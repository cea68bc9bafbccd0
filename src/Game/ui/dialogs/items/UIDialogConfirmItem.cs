namespace K7.Game;

/// <summary>Asks whether to use something up. It stays open until whoever asked closes it.</summary>
public sealed class UIDialogConfirmItem : UIDialog
{
    private UIDialogConfirmItemMain? m_confirmItemMain;

    public void Init() => m_confirmItemMain = ui?.GetComponent<UIDialogConfirmItemMain>();

    /// <param name="beforeNum">How many the player has, and will have.</param>
    public void In(string? mainText, int beforeNum, int afterNum)
    {
        base.In();
        m_confirmItemMain?.Setup(mainText, beforeNum, afterNum);
    }
}
