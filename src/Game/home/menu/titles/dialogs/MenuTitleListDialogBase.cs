namespace K7.Game;

/// <summary>Base of the dialogs about titles. Each is made when it is first opened, and filled anew at every opening.</summary>
public abstract class MenuTitleListDialogBase
{
    protected const string Tag = AppSceneMenuTitleList.TagName;

    private UIDialog? m_dialog;
    private Action? m_inDel;
    private Action? m_finishDel;

    public void In()
    {
        m_dialog ??= create(_ => Out(m_finishDel));
        set(m_dialog);
        m_dialog.In(_ => m_inDel?.Invoke());
    }

    /// <summary>Nothing happens, and nothing follows, if it was never opened.</summary>
    public void Out(Action? finish) => m_dialog?.Out(_ => finish?.Invoke());

    /// <summary>What runs once the closing button has taken the dialog away.</summary>
    public MenuTitleListDialogBase FinishDel(Action? finishDel)
    {
        m_finishDel = finishDel;
        return this;
    }

    /// <summary>What runs once the dialog stands.</summary>
    public MenuTitleListDialogBase InDel(Action? inDel)
    {
        m_inDel = inDel;
        return this;
    }

    protected abstract UIDialog create(GameObjectDelegate close);

    protected abstract void set(UIDialog dialog);

    protected static void Say(UIDialog dialog, FixedStringAppStringTitleList.ID text, params ReadOnlySpan<object?> values) =>
        ((UIDialogSimple)dialog).Text = SysString.Format(SysString.GetTitleList(text), values);
}
