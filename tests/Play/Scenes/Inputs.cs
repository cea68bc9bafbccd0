/*
 * Opens two text inputs, a belt and a touch prompt on the front layer under the gallery's tag;
 * each is created and then shown by In, which takes the sample text for all but the touch prompt.
 */
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>Dialogs into which the player enters something, and what waits for a touch.</summary>
public static class Inputs
{
    public static void InputLine() =>
        UIDialogManager.CreateInput_10words_Anything(null, App.UI.Front, Gallery.Tag).In("Director Rin");

    public static void InputLines() => UIDialogManager.CreateInput_60words_Anything(null, App.UI.Front, Gallery.Tag)
        .In("We play every Friday. Friends of tragedy are welcome, too!");

    public static void Belt() =>
        UIDialogManager.CreateBelt(App.UI.Front, Gallery.Tag).In("The rehearsal is over. Everybody did well!");

    public static void TouchAnywhere() => UIDialogManager.CreateTouchScreen(App.UI.Front, Gallery.Tag).In();
}
