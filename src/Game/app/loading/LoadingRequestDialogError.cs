using Position = K7.Game.CommonDialogButton.Position;

namespace K7.Game;

/// <summary>
/// The dialog of everything that goes wrong. It offers to close it, to try again, to go back to the title, or one of the
/// last two. Going back leaves whatever runs.
/// </summary>
public sealed class LoadingRequestDialogError : LoadingRequestDialog
{
    private readonly List<UIDialogButton> m_buttons = [];
    private Action? m_finishDel;
    private Action? m_topDel;
    private bool m_isClosing;

    public enum ButtonType
    {
        Close,
        Retry,
        RetryTop,
        Top,
    }

    /// <summary>From its opening until it is gone. The screens don't change meanwhile.</summary>
    public bool IsActive
    {
        get => Alive(Dialog) && Dialog.Object.ActiveSelf;
        set => Dialog!.Object.SetActive(value);
    }

    /// <summary>An error dialog, hidden, with a bar of buttons for each kind.</summary>
    public static LoadingRequestDialogError Create()
    {
        var dialog = CreateDialogSimple(
            UIDialog.Window.Error, UIDialog.Icon.Caution, UIDialog.Button.S_Mi, "", App.UI.System, AppTag.Singleton).Dialog;
        var error = dialog.Object.AddComponent<LoadingRequestDialogError>();
        error.SetDialog(dialog, error.Finish);
        error.AddBar(dialog.button, (Position.Center, "Close", error.OnClose));
        error.AddBar(UIDialog.Button.S_Po, (Position.Center, "Retry", error.OnClose));
        error.AddBar(UIDialog.Button.S_Mi_Po, (Position.Left, "Top", error.OnTop), (Position.Right, "Retry", error.OnClose));
        error.AddBar(UIDialog.Button.S_Mi, (Position.Center, "Top", error.OnTop));
        error.IsActive = false;
        return error;
    }

    /// <summary>The actions run when the dialog has closed; those for the way back to the title at the press.</summary>
    public void OpenClose(string? title, string? text, Action? finishDel)
    {
        setup(ButtonType.Close, title, text);
        m_finishDel = finishDel;
    }

    public void OpenRetry(string? title, string? text, Action? del)
    {
        setup(ButtonType.Retry, title, text);
        m_finishDel = del;
    }

    public void OpenRetryTop(string? title, string? text, Action? retryDel, Action? topDel)
    {
        setup(ButtonType.RetryTop, title, text);
        (m_finishDel, m_topDel) = (retryDel, topDel);
    }

    public void OpenTop(string? title, string? text, Action? topDel)
    {
        setup(ButtonType.Top, title, text);
        m_topDel = topDel;
    }

    public void Clear() => m_finishDel = null;

    private void setup(ButtonType type, string? title, string? text)
    {
        // What the last answer promised must not get lost because the next trouble comes while the dialog still closes.
        if (m_isClosing)
            Finish();
        Dialog!.In();
        Dialog.SetTitleText(title ?? "");
        ((UIDialogSimple)Dialog).Text = text ?? "";
        for (var i = 0; i < m_buttons.Count; i++)
            m_buttons[i].SetActive(i == (int)type);
    }

    private void AddBar(UIDialog.Button kind, params (Position, string, Action)[] buttons) =>
        AddBar(CreateButton(kind, Dialog!.window.linkButton, AppTag.Singleton), buttons);

    private void AddBar(UIDialogButton bar, params (Position, string, Action)[] buttons)
    {
        foreach (var (position, label, press) in buttons)
        {
            bar.SetLabel(position, label);
            bar.SetDelegate(position, () =>
            {
                if (!Dialog!.IsCollider)
                    press();
            });
        }
        m_buttons.Add(bar);
    }

    private void OnClose()
    {
        m_isClosing = true;
        OnFinish();
    }

    private void OnTop()
    {
        Clear();
        OnClose();
        Take(ref m_topDel)?.Invoke();
        AppSceneManager.JumpTop();
    }

    private void Finish()
    {
        m_isClosing = false;
        Take(ref m_finishDel)?.Invoke();
    }

    private static Action? Take(ref Action? slot)
    {
        var taken = slot;
        slot = null;
        return taken;
    }
}
