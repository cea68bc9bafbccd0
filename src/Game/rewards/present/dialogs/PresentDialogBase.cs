using TextId = K7.Game.FixedStringAppStringPresent.ID;

namespace K7.Game;

/// <summary>Base of the present box's notices. Each is built when it is first needed and written anew at every opening.</summary>
public abstract class PresentDialogBase : RefilledDialog<PresentDialogBase>
{
    protected const string TextM = "Prefab/UI/Dialog/DialogContM_Text";
    protected const string TextS = "Prefab/UI/Dialog/DialogContS_Text";

    protected static UIDialog CreateNotice(
        UIDialog.Window window, UIDialog.Icon icon, TextId title, string content, GameObjectDelegate close) =>
        UIDialogManager.Create(
            window, icon, PresentString.Get(title), content, UIDialog.Button.S_Mi, SysString.Close, close, App.UI.Front,
            AppScenePresent.TagName);
}
