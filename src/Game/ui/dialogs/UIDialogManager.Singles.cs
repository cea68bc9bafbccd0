/*
 * Creates dialogs that need no window, title or button bar put together, because one template
 * holds the whole of them. createSingle instantiates the template, names the object after the
 * class and returns its component, adding it if the template has none. The input variants differ
 * only in the template, count and Type they pass to the private CreateInput, which hands count,
 * Type and callback on to the new dialog.
 */
using Type = K7.Game.UIDialogUIInput.Type;

namespace K7.Game;

/// <summary>Dialogs that are one template each.</summary>
public abstract partial class UIDialogManager
{
    private const string Line = UI_DIALOG_PREFAB_PATH + "InputPlate_10";
    private const string Lines = UI_DIALOG_PREFAB_PATH + "InputPlate_60";

    // Typed texts; the callback receives the text ----------------------------------------------------------------------

    public static UIDialogUIInput CreateInput_5words_Anything(Action<string>? finishDel, App.UI ui, string? tagName) =>
        CreateInput(Line, 10, Type.All, finishDel, ui, tagName);

    public static UIDialogUIInput CreateInput_10words_Anything_Old(Action<string>? finishDel, App.UI ui, string? tagName) =>
        CreateInput(Line, 10, Type.All, finishDel, ui, tagName);

    /// <summary>
    /// Passes a count of 15, where CreateInput_10words_Anything_Old passes 10; the rest is the
    /// same.
    /// </summary>
    public static UIDialogUIInput CreateInput_10words_Anything(Action<string>? finishDel, App.UI ui, string? tagName) =>
        CreateInput(Line, 15, Type.All, finishDel, ui, tagName);

    public static UIDialogUIInput CreateInput_60words_Anything(Action<string>? finishDel, App.UI ui, string? tagName) =>
        CreateInput(Lines, 60, Type.All, finishDel, ui, tagName);

    public static UIDialogUIInput CreateInput_10words_Number(Action<string>? finishDel, App.UI ui, string? tagName) =>
        CreateInput(Line, 10, Type.Integer, finishDel, ui, tagName);

    /// <summary>
    /// The caller chooses the count: a length of 4 arrives at Additional as wordCount 4.
    /// </summary>
    public static UIDialogUIInput CreateInput_oneLine_Integer(
        int length, Action<string>? finishDel, App.UI ui, string? tagName) =>
        CreateInput(Line, length, Type.Integer, finishDel, ui, tagName);

    public static UIDialogUIInput CreateInput_oneLine_Alphanumeric(
        int length, Action<string>? finishDel, App.UI ui, string? tagName) =>
        CreateInput(Line, length, Type.Alphanumeric, finishDel, ui, tagName);

    // Others -----------------------------------------------------------------------------------------------------------

    /// <summary>Waits for a touch anywhere.</summary>
    public static TouchScreen CreateTouchScreen(App.UI ui, string? tagName) =>
        createSingle<TouchScreen>(UI_DIALOG_PREFAB_PATH + "TouchScreen.prefab", ui, tagName);

    public static UIDialogBelt CreateBelt(App.UI ui, string? tagName)
    {
        var belt = createSingle<UIDialogBelt>(UI_DIALOG_PREFAB_PATH + "Belt", ui, tagName);
        // createSingle only makes the instance and finds its component, so the belt is set up here
        // before a caller gets it.
        belt.Init();
        return belt;
    }

    private static UIDialogUIInput CreateInput(
        string path, int wordCount, Type type, Action<string>? finishDel, App.UI ui, string? tagName)
    {
        var input = createSingle<UIDialogUIInput>(path, ui, tagName);
        // This call is the only way finishDel gets into the dialog; no Press is wired for an
        // input.
        input.Additional(wordCount, type, finishDel, tagName);
        return input;
    }
}
