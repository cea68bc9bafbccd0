namespace K7.Game;

/// <summary>Base of the dialogs with one button on the screen of the candidates. Each is made when it first opens.</summary>
public abstract class EventVoteChrSelectDialogBase
{
    private UIDialog? m_dialog;
    private Action? m_inDel;
    private Action? m_finishDel;
    private Action? m_finish;

    /// <summary>Says what runs when its button has closed it.</summary>
    public EventVoteChrSelectDialogBase FinishDel(Action? finishDel)
    {
        m_finishDel = finishDel;
        return this;
    }

    /// <summary>Says what runs when it stands.</summary>
    public EventVoteChrSelectDialogBase InDel(Action? inDel)
    {
        m_inDel = inDel;
        return this;
    }

    public void In() => In(() => Out(() => m_finishDel?.Invoke()));

    /// <param name="finish">What its button does, in place of closing it.</param>
    public void In(Action? finish)
    {
        m_finish = finish;
        if (m_dialog is null)
            (m_dialog = Create(_ => m_finish?.Invoke())).Object.SetActive(false);
        Set(m_dialog);
        m_dialog.In(_ => m_inDel?.Invoke());
    }

    public void Out(Action? finish) => m_dialog?.Out(_ => finish?.Invoke());

    protected abstract UIDialog Create(GameObjectDelegate callback);

    protected virtual void Set(UIDialog dialog)
    {
    }
}
