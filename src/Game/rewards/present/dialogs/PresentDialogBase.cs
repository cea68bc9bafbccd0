using TextId = K7.Game.FixedStringAppStringPresent.ID;

namespace K7.Game;

/// <summary>Base of the present box's notices. Each is built when it is first needed and written anew at every opening.</summary>
public abstract class PresentDialogBase
{
    protected const string TextM = "Prefab/UI/Dialog/DialogContM_Text";
    protected const string TextS = "Prefab/UI/Dialog/DialogContS_Text";

    private UIDialog? m_dialog;
    private Action? m_inDel;
    private Action? m_finishDel;

    /// <summary>What runs after the close button has closed it.</summary>
    public PresentDialogBase FinishDel(Action? finishDel)
    {
        m_finishDel = finishDel;
        return this;
    }

    public PresentDialogBase InDel(Action? inDel)
    {
        m_inDel = inDel;
        return this;
    }

    public void In()
    {
        m_dialog ??= Create(_ => Out(() => m_finishDel?.Invoke()));
        Set(m_dialog);
        m_dialog.In(_ => m_inDel?.Invoke());
    }

    public void Out(Action? finish) => m_dialog?.Out(_ => finish?.Invoke());

    protected static UIDialog CreateNotice(
        UIDialog.Window window, UIDialog.Icon icon, TextId title, string content, GameObjectDelegate close) =>
        UIDialogManager.Create(
            window, icon, PresentString.Get(title), content, UIDialog.Button.S_Mi, SysString.Close, close, App.UI.Front,
            AppScenePresent.TagName);

    protected static void Write(UIDialog dialog, string text) => dialog.ui!.GetComponent<UIDialogText>()!.label!.Write(text);

    protected abstract UIDialog Create(GameObjectDelegate close);

    protected abstract void Set(UIDialog dialog);
}
