namespace K7.Game;

/// <summary>
/// The dialog of everything that goes wrong. It offers to close it, to try again, to go back to the title, or one of the
/// last two. Going back leaves whatever runs.
/// </summary>
public sealed class LoadingRequestDialogError
{
    private readonly MessagePanel m_dialog;
    private Action? m_finishDel;
    private Action? m_topDel;

    private LoadingRequestDialogError(MessagePanel dialog) => m_dialog = dialog;

    public bool IsActive => Alive(m_dialog) && m_dialog.IsActive;

    public static LoadingRequestDialogError Create(string name)
    {
        var dialog = MessagePanel.Create(App.UI.System, AppTag.Singleton);
        dialog.Object.Name = name;
        return new LoadingRequestDialogError(dialog);
    }

    /// <summary>The actions run when the dialog has closed; those for the way back to the title at the press.</summary>
    public void OpenClose(string? title, string? text, Action? finishDel)
    {
        m_finishDel = finishDel;
        m_dialog.In(title, text, center: new("Close", OnFinish));
    }

    public void OpenRetry(string? title, string? text, Action? del)
    {
        m_finishDel = del;
        m_dialog.In(title, text, center: new("Retry", OnFinish));
    }

    public void OpenRetryTop(string? title, string? text, Action? retryDel, Action? topDel)
    {
        (m_finishDel, m_topDel) = (retryDel, topDel);
        m_dialog.In(title, text, left: new("Top", OnTop), right: new("Retry", OnFinish));
    }

    public void OpenTop(string? title, string? text, Action? topDel)
    {
        m_topDel = topDel;
        m_dialog.In(title, text, center: new("Top", OnTop));
    }

    public void Clear() => m_finishDel = null;

    private void OnFinish() => m_dialog.Out(() => Take(ref m_finishDel)?.Invoke());

    private void OnTop()
    {
        Clear();
        OnFinish();
        Take(ref m_topDel)?.Invoke();
        AppSceneManager.JumpTop();
    }

    private static Action? Take(ref Action? slot)
    {
        var taken = slot;
        slot = null;
        return taken;
    }
}
