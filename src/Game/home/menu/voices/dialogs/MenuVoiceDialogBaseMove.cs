namespace K7.Game;

/// <summary>Base of the dialogs that tell where a line can be had, and may lead there.</summary>
public abstract class MenuVoiceDialogBaseMove : MenuVoiceDialogBase
{
    private Action? m_moveDel;

    protected abstract FixedStringAppStringVoice.ID Message { get; }

    /// <summary>What the button says that leads there; nothing where there is no way.</summary>
    protected virtual string? MoveLabel => null;

    public MenuVoiceDialogBaseMove MoveDelExChange(Action move) => MoveDel(move);

    public MenuVoiceDialogBaseMove MoveDelEventTop(Action move) => MoveDel(move);

    public MenuVoiceDialogBaseMove MoveDelCantEarn() => MoveDel(null);

    protected override UIDialog Create(GameObjectDelegate finish)
    {
        var title = SysString.GetVoice(FixedStringAppStringVoice.ID.Vo_Dialog_Title02);
        return MoveLabel is { } move
            ? UIDialogManager.CreateSimple_Mi_Po(
                UIDialog.Icon.Caution, title, "", SysString.Close, finish, move, _ => m_moveDel?.Invoke(), App.UI.Front,
                AppSceneMenuVoice.TagName)
            : UIDialogManager.CreateSimple_Close(
                UIDialog.Icon.Caution, title, "", finish, App.UI.Front, AppSceneMenuVoice.TagName);
    }

    protected override void Set(UIDialog dialog) => ((UIDialogSimple)dialog).Text = SysString.GetVoice(Message);

    private MenuVoiceDialogBaseMove MoveDel(Action? move)
    {
        m_moveDel = () => Out(move);
        return this;
    }
}
