using System.Collections;

namespace K7.Game;

/// <summary>Base of the friends' dialogs. Each is made when it is first needed, and kept for the visit.</summary>
public class FriendDialog : LoadingRequestDialog
{
    public static Request CreateDialog(
        UIDialog.Window window, UIDialog.Icon icon, UIDialog.Button button, string? title, string? path, App.UI ui) =>
        CreateDialog(window, icon, button, title, path, ui, AppSceneFriend.TagName);

    public static Request CreateDialogSimple(
        UIDialog.Window window, UIDialog.Icon icon, UIDialog.Button button, string? title, App.UI ui) =>
        CreateDialogSimple(window, icon, button, title, ui, AppSceneFriend.TagName);

    /// <summary>
    /// Prepares and shows the dialog that is kept; without one, <paramref name="createIn"/> does so with a new one.
    /// </summary>
    public static void Show<T>(T? kept, Action<Action<T>> createIn, Action<T> prepare) where T : LoadingRequestDialog
    {
        if (kept is null)
        {
            createIn(prepare);
            return;
        }
        prepare(kept);
        kept.Dialog!.In();
    }

    /// <summary>A text, and a button that closes it.</summary>
    public abstract class Message : LoadingRequestDialog
    {
        public void Setup(string title, string msg, Action? finishDel)
        {
            Dialog!.SetText(msg);
            Dialog.SetTitleText(title);
            FinishDel = finishDel;
        }

        protected static IEnumerator create<T>(UIDialog.Icon icon, UIDialog.Button bar, App.UI ui, Action<T> del)
            where T : Message, new()
        {
            var dialog = FriendDialog.CreateDialogSimple(UIDialog.Window.Small, icon, bar, "", ui).Dialog;
            yield return null;
            var message = dialog.ui!.AddComponent<T>();
            message.SetDialogClose(dialog, null);
            del(message);
            dialog.In();
        }
    }

    public sealed class DialogCommon : Message
    {
        public static void CreateIn(Action<DialogCommon> del) =>
            AppSceneFriend.LoadingRequest(create(UIDialog.Icon.None, UIDialog.Button.S_Mi, App.UI.Fore, del));
    }

    public sealed class DialogError : Message
    {
        public static void CreateIn(Action<DialogError> del) =>
            AppSceneFriend.LoadingRequest(create(UIDialog.Icon.Caution, UIDialog.Button.S_Mi, App.UI.Overlay, del));
    }
}
