namespace K7.Game;

/// <summary>A window with one button.</summary>
public abstract class ArbeitDialogBase
{
    protected UIDialog? m_dialog;

    private Action? m_inDel;
    private Action? m_finishDel;
    private Action? m_finish;

    public ArbeitDialogBase FinishDel(Action? action)
    {
        m_finishDel = action;
        return this;
    }

    public ArbeitDialogBase InDel(Action? action)
    {
        m_inDel = action;
        return this;
    }

    /// <summary>The button closes the window, and then comes what <see cref="FinishDel"/> was told.</summary>
    public void In() => In(() => Out(m_finishDel));

    /// <summary>The button does this and nothing else.</summary>
    public void In(Action finish)
    {
        m_finish = finish;
        inBase();
    }

    public void Out(Action? finish) => m_dialog?.Out(_ => finish?.Invoke());

    protected abstract UIDialog Create(GameObjectDelegate pressed);

    protected virtual void Set()
    {
    }

    private void inBase()
    {
        m_dialog ??= Create(_ => m_finish?.Invoke());
        Set();
        m_dialog.In(_ => m_inDel?.Invoke());
    }
}
