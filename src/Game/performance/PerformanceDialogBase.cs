namespace K7.Game;

/// <summary>Base of the dialogs around a show: each is told its contents first, made at its first opening, and kept.</summary>
public abstract class PerformanceDialogBase
{
    protected UIDialog? m_dialog;
    private Action? m_inDel;
    private Action? m_finishDel;

    public void In()
    {
        if (m_dialog is null)
        {
            m_dialog = Create(_ => Out(m_finishDel));
            m_dialog.Object.SetActive(false);
            Init(m_dialog);
        }
        Set(m_dialog);
        m_dialog.In(_ => m_inDel?.Invoke());
    }

    public void Out(Action? finish) => m_dialog?.Out(_ => finish?.Invoke());

    /// <summary>What follows when it has come in.</summary>
    public PerformanceDialogBase InDel(Action? action)
    {
        m_inDel = action;
        return this;
    }

    /// <summary>What follows when its own button has closed it.</summary>
    public PerformanceDialogBase FinishDel(Action? action)
    {
        m_finishDel = action;
        return this;
    }

    /// <param name="close">The action of the button that closes it.</param>
    protected abstract UIDialog Create(GameObjectDelegate close);

    /// <summary>Runs once, after it is made.</summary>
    protected virtual void Init(UIDialog dialog)
    {
    }

    /// <summary>Runs before every opening.</summary>
    protected virtual void Set(UIDialog dialog)
    {
    }
}
