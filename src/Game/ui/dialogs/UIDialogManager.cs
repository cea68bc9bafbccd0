/*
 * Turns loose arguments for window, icon, title, content and buttons into a call of create in the
 * base class, and returns the dialog for the caller to show. Three families share this path:
 * Create takes any content template, CreateSimple and its shortcuts go through Say, which picks
 * the template of a single text by window, and CreateText2Block fills two texts. A label and its
 * callback become a Press by implicit conversion, and create wires a button only if both halves
 * are there. Positions follow the bar: one button sits in the centre, two take left and right,
 * three take all.
 */
using Button = K7.Game.UIDialog.Button;
using Icon = K7.Game.UIDialog.Icon;
using Label = K7.Game.UIDialog.ButtonLabel;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>
/// Opens the way to every dialog of the game: <c>UIDialogManager.CreateSimple_Ok(...).In()</c>. An operation returns the
/// dialog, not yet shown; it goes with its tag. A callback receives the dialog's bar. The general dialogs here stay open
/// until their callback calls <see cref="UIDialog.Out"/>; a button without a callback does nothing.
/// </summary>
public abstract partial class UIDialogManager : UIDialogManagerBase
{
    // Any content ----------------------------------------------------------------------------------------------------

    public static UIDialog Create(
        Window window, Icon icon, string? title, string? uiPath, Button bar, string? text_L, GameObjectDelegate? callback_L,
        string? text_C, GameObjectDelegate? callback_C, string? text_R, GameObjectDelegate? callback_R, App.UI ui,
        string? tagName) =>
        create<UIDialog>(
            window, icon, title, uiPath, bar, ui, tagName, (text_L, callback_L), (text_C, callback_C), (text_R, callback_R));

    /// <summary>
    /// Same as the overload above, but the labels are enum values that Press turns into text
    /// through GetButtonLabel while the dialog is being built. Here it is a null callback that
    /// leaves a button unwired.
    /// </summary>
    public static UIDialog Create(
        Window window, Icon icon, string? title, string? uiPath, Button bar, Label label_L, GameObjectDelegate? callback_L,
        Label label_C, GameObjectDelegate? callback_C, Label label_R, GameObjectDelegate? callback_R, App.UI ui,
        string? tagName) =>
        create<UIDialog>(
            window, icon, title, uiPath, bar, ui, tagName, (label_L, callback_L), (label_C, callback_C), (label_R, callback_R));

    /// <summary>
    /// Named arguments skip the centre, which keeps its default Press and is not wired. Given by
    /// position, the second pair would land in the centre instead of on the right.
    /// </summary>
    public static UIDialog Create(
        Window window, Icon icon, string? title, string? uiPath, Button bar, string? text_L, GameObjectDelegate? callback_L,
        string? text_R, GameObjectDelegate? callback_R, App.UI ui, string? tagName) =>
        create<UIDialog>(window, icon, title, uiPath, bar, ui, tagName, left: (text_L, callback_L), right: (text_R, callback_R));

    public static UIDialog Create(
        Window window, Icon icon, string? title, string? uiPath, Button bar, Label label_L, GameObjectDelegate? callback_L,
        Label label_R, GameObjectDelegate? callback_R, App.UI ui, string? tagName) =>
        create<UIDialog>(
            window, icon, title, uiPath, bar, ui, tagName, left: (label_L, callback_L), right: (label_R, callback_R));

    /// <summary>
    /// A text without a callback, or a callback without a text, gives an incomplete Press: create
    /// then sets neither label nor delegate, and the button keeps what its template has.
    /// </summary>
    public static UIDialog Create(
        Window window, Icon icon, string? title, string? uiPath, Button bar, string? text_C, GameObjectDelegate? callback_C,
        App.UI ui, string? tagName) =>
        create<UIDialog>(window, icon, title, uiPath, bar, ui, tagName, center: (text_C, callback_C));

    public static UIDialog Create(
        Window window, Icon icon, string? title, string? uiPath, Button bar, Label label_C, GameObjectDelegate? callback_C,
        App.UI ui, string? tagName) =>
        create<UIDialog>(window, icon, title, uiPath, bar, ui, tagName, center: (label_C, callback_C));

    // One text -------------------------------------------------------------------------------------------------------

    public static UIDialogSimple CreateSimple(
        Window window, Icon icon, string? title, string? uiText, Button bar, string? text_L, GameObjectDelegate? callback_L,
        string? text_C, GameObjectDelegate? callback_C, string? text_R, GameObjectDelegate? callback_R, App.UI ui,
        string? tagName) =>
        Say(window, bar, icon, title, uiText, ui, tagName, (text_L, callback_L), (text_C, callback_C), (text_R, callback_R));

    /// <summary>
    /// Fixes the small window, so the templates come out as DialogBase_S for the frame,
    /// DialogContS_Text for the content and DialogBtnS_Mi_Po for the bar, all below
    /// UI_DIALOG_PREFAB_PATH.
    /// </summary>
    public static UIDialogSimple CreateSimple_Mi_Po(
        Icon icon, string? title, string? uiText, string? text_L, GameObjectDelegate? callback_L, string? text_R,
        GameObjectDelegate? callback_R, App.UI ui, string? tagName) =>
        Say(Window.Small, Button.S_Mi_Po, icon, title, uiText, ui, tagName, left: (text_L, callback_L),
            right: (text_R, callback_R));

    public static UIDialogSimple CreateSimple_Mi_Po(
        Icon icon, string? title, string? uiText, Label label_L, GameObjectDelegate? callback_L, Label label_R,
        GameObjectDelegate? callback_R, App.UI ui, string? tagName) =>
        Say(Window.Small, Button.S_Mi_Po, icon, title, uiText, ui, tagName, left: (label_L, callback_L),
            right: (label_R, callback_R));

    /// <summary>
    /// Differs from CreateSimple_Mi_Po only in the bar, whose template becomes DialogBtnL_Mi_Po;
    /// window and text template stay those of the small dialog.
    /// </summary>
    public static UIDialogSimple CreateSimple_LMi_LPo(
        Icon icon, string? title, string? uiText, string? text_L, GameObjectDelegate? callback_L, string? text_R,
        GameObjectDelegate? callback_R, App.UI ui, string? tagName) =>
        Say(Window.Small, Button.L_Mi_Po, icon, title, uiText, ui, tagName, left: (text_L, callback_L),
            right: (text_R, callback_R));

    /// <summary>
    /// Cancel lands on the left and Ok on the right. The call runs through CreateSimple_Mi_Po and
    /// Say to create, which puts the callbacks behind the buttons; neither button closes the dialog
    /// unless its callback does.
    /// </summary>
    public static UIDialogSimple CreateSimple_CancelOK(
        Icon icon, string? title, string? uiText, GameObjectDelegate? callback_Cancel, GameObjectDelegate? callback_Ok, App.UI ui,
        string? tagName) =>
        CreateSimple_Mi_Po(icon, title, uiText, Label.Cancel, callback_Cancel, Label.Ok, callback_Ok, ui, tagName);

    public static UIDialogSimple CreateSimple_Ne_Po(
        Icon icon, string? title, string? uiText, string? text_L, GameObjectDelegate? callback_L, string? text_R,
        GameObjectDelegate? callback_R, App.UI ui, string? tagName) =>
        Say(Window.Small, Button.S_Ne_Po, icon, title, uiText, ui, tagName, left: (text_L, callback_L),
            right: (text_R, callback_R));

    public static UIDialogSimple CreateSimple_Ne_Po(
        Icon icon, string? title, string? uiText, Label label_L, GameObjectDelegate? callback_L, Label label_R,
        GameObjectDelegate? callback_R, App.UI ui, string? tagName) =>
        Say(Window.Small, Button.S_Ne_Po, icon, title, uiText, ui, tagName, left: (label_L, callback_L),
            right: (label_R, callback_R));

    public static UIDialogSimple CreateSimple_NoYes(
        Icon icon, string? title, string? uiText, GameObjectDelegate? callback_No, GameObjectDelegate? callback_Yes, App.UI ui,
        string? tagName) =>
        CreateSimple_Ne_Po(icon, title, uiText, Label.No, callback_No, Label.Yes, callback_Yes, ui, tagName);

    /// <summary>
    /// When pressed, callback_C receives dialog.button.Object, not the dialog. A callback that
    /// wants to call Out has to reach the dialog another way, for instance through a variable that
    /// holds the returned value.
    /// </summary>
    public static UIDialogSimple CreateSimple_Mi(
        Icon icon, string? title, string? uiText, string? text_C, GameObjectDelegate? callback_C, App.UI ui, string? tagName) =>
        Say(Window.Small, Button.S_Mi, icon, title, uiText, ui, tagName, center: (text_C, callback_C));

    public static UIDialogSimple CreateSimple_Mi(
        Icon icon, string? title, string? uiText, Label label_C, GameObjectDelegate? callback_C, App.UI ui, string? tagName) =>
        Say(Window.Small, Button.S_Mi, icon, title, uiText, ui, tagName, center: (label_C, callback_C));

    /// <summary>
    /// Only the bar differs from CreateSimple_Mi: L_Mi instead of S_Mi. It takes its label as text,
    /// so a standard one has to be fetched with GetButtonLabel first.
    /// </summary>
    public static UIDialogSimple CreateSimple_LMi(
        Icon icon, string? title, string? uiText, string? text_C, GameObjectDelegate? callback_C, App.UI ui, string? tagName) =>
        Say(Window.Small, Button.L_Mi, icon, title, uiText, ui, tagName, center: (text_C, callback_C));

    public static UIDialogSimple CreateSimple_Cancel(
        Icon icon, string? title, string? uiText, GameObjectDelegate? callback_Cancel, App.UI ui, string? tagName) =>
        CreateSimple_Mi(icon, title, uiText, Label.Cancel, callback_Cancel, ui, tagName);

    /// <summary>
    /// Close is only the label. Unlike CreateError, whose button is built with Closing, this one
    /// runs callback_Close and leaves calling Out to it; with null the button is not wired at all.
    /// </summary>
    public static UIDialogSimple CreateSimple_Close(
        Icon icon, string? title, string? uiText, GameObjectDelegate? callback_Close, App.UI ui, string? tagName) =>
        CreateSimple_Mi(icon, title, uiText, Label.Close, callback_Close, ui, tagName);

    public static UIDialogSimple CreateSimple_Po(
        Icon icon, string? title, string? uiText, string? text_C, GameObjectDelegate? callback_C, App.UI ui, string? tagName) =>
        Say(Window.Small, Button.S_Po, icon, title, uiText, ui, tagName, center: (text_C, callback_C));

    public static UIDialogSimple CreateSimple_Po(
        Icon icon, string? title, string? uiText, Label label_C, GameObjectDelegate? callback_C, App.UI ui, string? tagName) =>
        Say(Window.Small, Button.S_Po, icon, title, uiText, ui, tagName, center: (label_C, callback_C));

    /// <summary>
    /// With a callback f, this becomes CreateSimple_Po with Label.Ok, then Say with Button.S_Po and
    /// the pair (Label.Ok, f) in the centre; create loads DialogBtnS_Po, and a press calls f with
    /// the bar's object.
    /// </summary>
    public static UIDialogSimple CreateSimple_Ok(
        Icon icon, string? title, string? uiText, GameObjectDelegate? callback_Ok, App.UI ui, string? tagName) =>
        CreateSimple_Po(icon, title, uiText, Label.Ok, callback_Ok, ui, tagName);

    public static UIDialogSimple CreateSimple_Mi_Po_Po(
        Icon icon, string? title, string? uiText, string? text_L, GameObjectDelegate? callback_L, string? text_C,
        GameObjectDelegate? callback_C, string? text_R, GameObjectDelegate? callback_R, App.UI ui, string? tagName) =>
        Say(Window.Small, Button.S_Mi_Po_Po, icon, title, uiText, ui, tagName, (text_L, callback_L), (text_C, callback_C),
            (text_R, callback_R));

    /// <summary>Says what went wrong. Its button closes it, and then <paramref name="animeFinishDel"/> runs.</summary>
    public static UIDialogSimple CreateError(string? text, Action? animeFinishDel, App.UI ui, string? tagName) => Say(
        Window.Small, Button.S_Mi, Icon.Caution, SysString.GetCommon(FixedStringAppStringCmn.ID.Error), text, ui, tagName,
        center: Closing(Label.Close, animeFinishDel));

    // Two texts ------------------------------------------------------------------------------------------------------

    public static UIDialogText2Block CreateText2Block(
        Window window, Icon icon, string? title, string? textMain, string? textSub, Button bar, string? text_L,
        GameObjectDelegate? callback_L, string? text_C, GameObjectDelegate? callback_C, string? text_R,
        GameObjectDelegate? callback_R, App.UI ui, string? tagName)
    {
        // GetText2BlockPath has templates for Large, Middle and Small only. For another window it
        // returns null, and create then builds no content and leaves dialog.ui unassigned, so
        // callers should keep to those three.
        var dialog = create<UIDialogText2Block>(
            window, icon, title, GetText2BlockPath(window), bar, ui, tagName, (text_L, callback_L), (text_C, callback_C),
            (text_R, callback_R));
        dialog.Init(textMain, textSub);
        return dialog;
    }

    /// <summary>
    /// The two nulls leave the centre Press empty, so create skips it. The labels are turned into
    /// strings here because CreateText2Block takes text only.
    /// </summary>
    public static UIDialogText2Block CreateText2Block_NoYes(
        Icon icon, string? title, string? mainText, string? subText, GameObjectDelegate? callback_No,
        GameObjectDelegate? callback_Yes, App.UI ui, string? tagName) =>
        CreateText2Block(
            Window.Small, icon, title, mainText, subText, Button.S_Ne_Po, GetButtonLabel(Label.No), callback_No, null, null,
            GetButtonLabel(Label.Yes), callback_Yes, ui, tagName);

    /// <summary>
    /// Meeting point of the dialogs with one text. Its parameter order, bar before icon, differs
    /// from that of create; the separate enum types keep a swap from compiling.
    /// </summary>
    private static UIDialogSimple Say(
        Window window, Button bar, Icon icon, string? title, string? text, App.UI ui, string? tagName, Press left = default,
        Press center = default, Press right = default)
    {
        // Works for Large, Wide, Middle, Small and Error, the windows for which getUITextPath
        // names a text template.
        var dialog = create<UIDialogSimple>(window, icon, title, getUITextPath(window), bar, ui, tagName, left, center, right);
        // Set last, once create has built the content; a null text is passed on as it is.
        dialog.Text = text;
        return dialog;
    }
}
