namespace K7.Game;

/// <summary>The dialog that asks how many of the anniversary's points to give.</summary>
public abstract partial class UIDialogManagerBase
{
    /// <summary>What its OK does is said when it opens.</summary>
    public static UIDialogInputPt CreateInputPtBase(int eventId, App.UI ui, string? tagName)
    {
        var dialog = create<UIDialogInputPt>(
            UIDialog.Window.Large, UIDialog.Icon.None, SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Dialog_Title23),
            UIDialogInputPt.PathContent, UIDialog.Button.S_Ne_Po, ui, tagName,
            left: Closing(UIDialog.ButtonLabel.Cancel), right: Calling(UIDialog.ButtonLabel.Ok, null));
        dialog.Init(eventId, tagName);
        return dialog;
    }
}
