/*
 * Keeps the created window in m_dialog and seals both base hooks, so that subclasses fill it
 * through the parameterless Set.
 */
namespace K7.Game;

/// <summary>A window with one button.</summary>
public abstract class ArbeitDialogBase : RefilledDialog<ArbeitDialogBase>
{
    protected UIDialog? m_dialog;

    protected sealed override void Init(UIDialog dialog) => m_dialog = dialog;

    protected sealed override void Set(UIDialog dialog) => Set();

    protected virtual void Set()
    {
    }
}
