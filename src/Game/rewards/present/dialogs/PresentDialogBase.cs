using TextId = K7.Game.FixedStringAppStringPresent.ID;

namespace K7.Game;

/// <summary>Base of the present box's notices. Each is built when it is first needed and written anew at every opening.</summary>
public abstract class PresentDialogBase(
    UIDialog.Window window, UIDialog.Icon icon, TextId title, TextId? text, string content = "Prefab/UI/Dialog/DialogContS_Text")
    : RefilledDialog<PresentDialogBase>
{
    protected string Title => PresentString.Get(title);

    protected string Content => content;

    protected virtual string Body => text is { } id ? PresentString.Get(id) : "";

    protected override UIDialog Create(GameObjectDelegate close) => UIDialogManager.Create(
        window, icon, Title, Content, UIDialog.Button.S_Mi, SysString.Close, close, App.UI.Front, AppScenePresent.TagName);

    protected override void Set(UIDialog dialog) => dialog.SetText(Body);
}
