namespace K7.Game;

/// <summary>Base of what has a dialog of choices, which is built when it is first opened and kept for the visit.</summary>
public abstract class PresentMainFilterDialog
{
    protected UIDialog? m_dialog;

    /// <param name="ok">Runs when the dialog stands.</param>
    public void InDialog(Action? ok = null)
    {
        m_dialog ??= createDialog();
        inDialog(ok);
    }

    /// <summary>Marks the choice that holds, and shows the dialog.</summary>
    protected abstract void inDialog(Action? ok);

    protected abstract UIDialog createDialog();
}
