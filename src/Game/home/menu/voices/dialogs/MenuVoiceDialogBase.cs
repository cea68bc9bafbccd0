namespace K7.Game;

/// <summary>Base of the gallery's dialogs. Each is made when it is first opened, and filled anew at every opening.</summary>
public abstract class MenuVoiceDialogBase
{
    private readonly Dictionary<kDialogType, UIDialog> m_dialogs = [];
    private Action? m_inDel;
    private Action? m_finishDel;

    public enum kDialogType
    {
        MoveExChange,
        MoveEventTop,
        CantEarn,
    }

    public void In(kDialogType type)
    {
        if (!Enum.IsDefined(type))
            return;
        if (!m_dialogs.TryGetValue(type, out var dialog))
        {
            dialog = m_dialogs[type] = Create(_ => Close(type, m_finishDel));
            Init(dialog);
        }
        Set(dialog);
        dialog.In(_ => m_inDel?.Invoke());
    }

    /// <summary>What runs once the closing button has taken the dialog away.</summary>
    public MenuVoiceDialogBase FinishDel(Action? finishDel)
    {
        m_finishDel = finishDel;
        return this;
    }

    /// <summary>What runs once the dialog stands.</summary>
    public MenuVoiceDialogBase InDel(Action? inDel)
    {
        m_inDel = inDel;
        return this;
    }

    /// <param name="finish">For the closing button.</param>
    protected abstract UIDialog Create(GameObjectDelegate finish);

    protected abstract void Set(UIDialog dialog);

    protected virtual void Init(UIDialog dialog)
    {
    }

    protected void Close(kDialogType type, Action? then) => m_dialogs.GetValueOrDefault(type)?.Out(_ => then?.Invoke());
}
