using Position = K7.Game.CommonDialogButton.Position;

namespace K7.Game;

/// <summary>
/// Base of what stands behind a dialog with one or two buttons and does something when it has closed. A derived class may
/// keep the dialog open by what <see cref="onOk"/> and <see cref="onCancel"/> return.
/// </summary>
public class LoadingRequestDialog : LoadingRequestObject
{
    public readonly record struct Request(UIDialog Dialog);

    /// <summary>Runs after the dialog has closed.</summary>
    public Action? FinishDel { get; set; }

    public UIDialog? Dialog { get; private set; }

    public static Request CreateDialog(
        UIDialog.Window window, UIDialog.Icon icon, UIDialog.Button button, string? title, string? path, App.UI ui,
        string? tag) =>
        new(UIDialogManager.Create(window, icon, title, path, button, (string?)null, null, ui, tag));

    /// <summary>A dialog with a text, which is still to be set.</summary>
    public static Request CreateDialogSimple(
        UIDialog.Window window, UIDialog.Icon icon, UIDialog.Button button, string? title, App.UI ui, string? tag) =>
        new(UIDialogManager.CreateSimple(window, icon, title, null, button, null, null, null, null, null, null, ui, tag));

    /// <summary>A further bar for a dialog that changes its buttons.</summary>
    public static UIDialogButton CreateButton(UIDialog.Button buttonType, SceneObject parent, string? tag) =>
        AppUIManager.CreateInstance(UIDialogManagerBase.GetButtonPath(buttonType), parent, tag)
            .GetOrAddComponent<UIDialogButton>();

    public void SetDialog(UIDialog dialog, Action? finishDel) => (Dialog, FinishDel) = (dialog, finishDel);

    // One button -----------------------------------------------------------------------------------------------------

    public void SetDialogSingle(UIDialog dialog, Action? finishDel, string label, bool isClose = false)
    {
        SetDialog(dialog, finishDel);
        Wire(Position.Center, label, OnOk);
    }

    public void SetDialogSingle(UIDialog dialog, Action? finishDel, UIDialog.ButtonLabel label, bool isClose = false) =>
        SetDialogSingle(dialog, finishDel, UIDialogManagerBase.GetButtonLabel(label), isClose);

    public void SetDialogClose(UIDialog dialog, Action? finishDel) =>
        SetDialogSingle(dialog, finishDel, UIDialog.ButtonLabel.Close);

    public void SetDialogOk(UIDialog dialog, Action? finishDel) => SetDialogSingle(dialog, finishDel, UIDialog.ButtonLabel.Ok);

    public void SetDialogStartGame(UIDialog dialog, Action? finishDel) =>
        SetDialogSingle(dialog, finishDel, SysString.GetTitle(FixedStringAppStringTitle.ID.Ti_GameStart));

    // Two buttons ----------------------------------------------------------------------------------------------------

    public void SetDialogDouble(UIDialog dialog, Action? finishDel, string cancel, string ok)
    {
        SetDialog(dialog, finishDel);
        Wire(Position.Left, cancel, OnCancel);
        Wire(Position.Right, ok, OnOk);
    }

    public void SetDialogDouble(UIDialog dialog, Action? finishDel, UIDialog.ButtonLabel cancel, UIDialog.ButtonLabel ok) =>
        SetDialogDouble(dialog, finishDel, UIDialogManagerBase.GetButtonLabel(cancel), UIDialogManagerBase.GetButtonLabel(ok));

    public void SetDialogOkCancel(UIDialog dialog, Action? finishDel) =>
        SetDialogDouble(dialog, finishDel, UIDialog.ButtonLabel.Cancel, UIDialog.ButtonLabel.Ok);

    public void SetDialogYesNo(UIDialog dialog, Action? finishDel) =>
        SetDialogDouble(dialog, finishDel, UIDialog.ButtonLabel.No, UIDialog.ButtonLabel.Yes);

    public void SetDialogReadSkip(UIDialog dialog, Action? finishDel) => SetDialogDouble(
        dialog, finishDel, SysString.GetCommon(FixedStringAppStringCmn.ID.Skip),
        SysString.GetTutorial(FixedStringAppStringTutorial.ID.Tu_Read));

    // Answers --------------------------------------------------------------------------------------------------------

    public void OnOk()
    {
        if (onOk())
            OnFinish();
    }

    public void OnCancel()
    {
        if (onCancel())
            OnFinish();
    }

    /// <summary>Closes the dialog, and then does what comes next.</summary>
    public void OnFinish()
    {
        if (Alive(Dialog))
            Dialog.Out(_ => FinishDel?.Invoke());
        else
            FinishDel?.Invoke();
    }

    protected virtual bool onOk() => true;

    protected virtual bool onCancel() => true;

    private void Wire(Position position, string label, Action press)
    {
        Dialog!.button.SetLabel(position, label);
        Dialog.button.SetDelegate(position, press);
    }
}
