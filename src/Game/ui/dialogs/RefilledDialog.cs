namespace K7.Game;

/// <summary>
/// Below the dialog bases of the screens: a <see cref="KeptDialog{T}"/> that is filled anew at every opening, and told
/// beforehand what follows its coming and its going.
/// </summary>
/// <param name="startsHidden">Whether it is switched off before it is first filled.</param>
public abstract class RefilledDialog<TSelf>(bool startsHidden = false) where TSelf : RefilledDialog<TSelf>
{
    private Action? m_inDel;
    private Action? m_finishDel;
    private Action? m_finish;

    private KeptDialog<UIDialog> m_dialog => field ??= new(Make);

    /// <summary>What runs once the dialog stands.</summary>
    public TSelf InDel(Action? inDel)
    {
        m_inDel = inDel;
        return (TSelf)this;
    }

    /// <summary>What runs once the closing button has taken the dialog away.</summary>
    public TSelf FinishDel(Action? finishDel)
    {
        m_finishDel = finishDel;
        return (TSelf)this;
    }

    public void In() => In(() => Out(() => m_finishDel?.Invoke()));

    /// <param name="finish">What the closing button does instead.</param>
    public void In(Action? finish)
    {
        m_finish = finish;
        Set(m_dialog.Dialog);
        m_dialog.In(() => m_inDel?.Invoke());
    }

    /// <summary>Nothing happens, and nothing follows, if it was never opened.</summary>
    public void Out(Action? finish) => m_dialog.Made?.Out(_ => finish?.Invoke());

    /// <param name="close">The action of the closing button.</param>
    protected abstract UIDialog Create(GameObjectDelegate close);

    /// <summary>Runs once, after it is made.</summary>
    protected virtual void Init(UIDialog dialog)
    {
    }

    /// <summary>Runs before every opening.</summary>
    protected virtual void Set(UIDialog dialog)
    {
    }

    private UIDialog Make()
    {
        var dialog = Create(_ => m_finish?.Invoke());
        if (startsHidden)
            dialog.Object.SetActive(false);
        Init(dialog);
        return dialog;
    }
}
