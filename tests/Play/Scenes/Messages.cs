/*
 * Opens message dialogs on the front layer, each created with sample text and then shown by In.
 * Buttons with a handler share Close, which finds the dialog from the object it is handed and
 * sends it out.
 */
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>Dialogs that say something and ask.</summary>
public static class Messages
{
    private const string Question = "Open the curtain now? The whole troupe is in place, and the house is full.";

    public static void MessageOk() =>
        UIDialogManager.CreateSimple_Ok(
            UIDialog.Icon.Info, "Good news", "The lights are back on.", Close, App.UI.Front, Gallery.Tag).In();

    public static void MessageNoYes() =>
        UIDialogManager.CreateSimple_NoYes(UIDialog.Icon.None, "Curtain", Question, Close, Close, App.UI.Front, Gallery.Tag).In();

    public static void MessageThreeButtons() => UIDialogManager.CreateSimple_Mi_Po_Po(
        UIDialog.Icon.Reward, "Well done", Question, "Close", Close, "Present box", Close, "Jukebox", Close, App.UI.Front,
        Gallery.Tag).In();

    public static void MessageError() =>
        UIDialogManager.CreateError("This stage can't be opened yet.", null, App.UI.Front, Gallery.Tag).In();

    public static void MessageTwoBlocks() => UIDialogManager.CreateText2Block_NoYes(
        UIDialog.Icon.Caution, "Retire?", Question,
        "Points that you have won stay yours. The stamina that you used does not come back.", Close, Close, App.UI.Front,
        Gallery.Tag).In();

    /// <summary>
    /// Nine copies of the question, joined by spaces, give the large window a long text. The two
    /// nulls stand where a third button's label and handler would go.
    /// </summary>
    public static void MessageLarge() => UIDialogManager.CreateSimple(
        UIDialog.Window.Large, UIDialog.Icon.Edit, "A long story", string.Join(' ', Enumerable.Repeat(Question, 9)),
        UIDialog.Button.L_Ne_Po, "Not today", Close, null, null, "Tell me more", Close, App.UI.Front, Gallery.Tag).In();

    /// <summary>
    /// The object passed in must carry a UIDialog itself or have one above it, or the call fails on
    /// null.
    /// </summary>
    private static void Close(Engine.Scene.SceneObject bar) => bar.GetComponentInSelfOrParent<UIDialog>()!.Out();
}
