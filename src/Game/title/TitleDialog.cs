using System.Collections;

namespace K7.Game;

/// <summary>Base of the title's dialogs. Each is built when it is first needed, and kept for the rest of the visit.</summary>
public class TitleDialog : LoadingRequestDialog
{
    public static Request CreateDialog(
        UIDialog.Window window, UIDialog.Icon icon, UIDialog.Button button, string? title, string path, App.UI ui) =>
        CreateDialog(window, icon, button, title, path, ui, AppSceneTitle.TagName);

    public static Request CreateDialogSimple(
        UIDialog.Window window, UIDialog.Icon icon, UIDialog.Button button, string? title, App.UI ui) =>
        CreateDialogSimple(window, icon, button, title, ui, AppSceneTitle.TagName);

    /// <summary>Shows a dialog that was built before, or has it built.</summary>
    /// <param name="prepare">Receives the controller before the dialog shows, to keep it and to fill it.</param>
    public static void Show<T>(T? kept, Action<Action<T>> createIn, Action<T> prepare) where T : LoadingRequestDialog
    {
        if (!Alive(kept))
        {
            createIn(prepare);
            return;
        }
        prepare(kept);
        kept.Dialog!.In();
    }

    /// <summary>The routine behind every CreateIn: a frame to build, and one to wire the buttons, hand over and show.</summary>
    public static IEnumerator Build<T>(Func<Request> build, Action<T, UIDialog> wire, Action<T>? del)
        where T : LoadingRequestDialog, new()
    {
        var dialog = build().Dialog;
        yield return null;
        var controller = (dialog.ui ?? dialog.Object).GetOrAddComponent<T>();
        wire(controller, dialog);
        del?.Invoke(controller);
        dialog.In();
    }

    /// <summary>Writes the text of a dialog that has nothing else.</summary>
    public static void Say(UIDialog dialog, string? text) => ((UIDialogSimple)dialog).Text = text;

    /// <summary>Says what went wrong.</summary>
    public sealed class DialogError : TitleDialog
    {
        public static void CreateIn(Action<DialogError> del) => AppSceneTitle.LoadingRequest(Build(
            () => CreateDialogSimple(UIDialog.Window.Small, UIDialog.Icon.Caution, UIDialog.Button.S_Mi, "", App.UI.Fore),
            (error, dialog) => error.SetDialogClose(dialog, null), del));

        public void Setup(string title, string msg, Action? finishDel)
        {
            Say(Dialog!, msg);
            Dialog!.SetTitleText(title);
            FinishDel = finishDel;
        }
    }
}
