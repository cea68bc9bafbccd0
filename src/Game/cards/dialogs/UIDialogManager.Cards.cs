/*
 * Builds the dialogs that show, sort and pick cards. Each factory passes create a window, an icon,
 * a title, a content prefab and its buttons, then calls the new dialog's Additional and returns
 * it. Dialogs with Cancel and OK go through CreateChoice, which reads the choice from the dialog
 * itself; most pickers with a lone Close button go through CreatePicker. No factory calls In, so
 * opening the dialog is left to the caller.
 */
using Button = K7.Game.UIDialog.Button;
using Icon = K7.Game.UIDialog.Icon;
using Label = K7.Game.UIDialog.ButtonLabel;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>Dialogs about cards. Each closes by itself, and tells what was chosen once it is away.</summary>
public abstract partial class UIDialogManager
{
    private const string IconList = UI_DIALOG_PREFAB_PATH + "DialogContW_Scroll_Icon";
    private const string IconListAndInfo = UI_DIALOG_PREFAB_PATH + "DialogContW_Scroll_Icon_Info";

    /// <summary>The one that <see cref="StaticDialog"/> holds for all screens.</summary>
    public static UIDialogCardDetail CreateCardDetail(Action? finishDel, App.UI ui, string? tagName)
    {
        var dialog = create<UIDialogCardDetail>(
            Window.Wide, Icon.Info, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_CardInfo_Title01),
            UI_DIALOG_PREFAB_PATH + "DialogContW_CardInfo", Button.S_Mi, ui, tagName, center: Closing(Label.Close, finishDel));
        // Has to follow create, since Additional looks up its parts in the content that create has
        // put in place.
        dialog.Additional();
        return dialog;
    }

    /// <param name="finishDel">Runs whenever the dialog has gone.</param>
    /// <param name="sortFilterDel">Told the choice after OK.</param>
    public static UIDialogCardSort CreateCardSort(
        Action? finishDel, Action<SortFilterCommon.SortType, SortFilterCommon.FilterData>? sortFilterDel, App.UI ui,
        string? tagName)
    {
        // The sort and filter are read from the dialog only when OK is chosen, so Cancel runs
        // finishDel alone and sortFilterDel hears nothing.
        var dialog = CreateChoice<UIDialogCardSort>(
            Icon.None, SortTitle, UI_DIALOG_PREFAB_PATH + "DialogContW_CommonSortFilter.prefab",
            chosen => sortFilterDel?.Invoke(chosen.GetSortType(), chosen.GetFilterData()), finishDel, ui, tagName);
        dialog.Additional();
        return dialog;
    }

    /// <inheritdoc cref="CreateCardSort"/>
    public static UIDialogSort CreateSort(
        Action? finishDel, Action<SortFilterCommon.SortType, SortFilterCommon.FilterType>? sortFilterDel, App.UI ui,
        string? tagName)
    {
        var dialog = CreateChoice<UIDialogSort>(
            Icon.None, SortTitle, UI_DIALOG_PREFAB_PATH + "DialogContW_SortBtn10_FilterBtn10",
            chosen => sortFilterDel?.Invoke(chosen.currentSortType, chosen.currentFilterType), finishDel, ui, tagName);
        dialog.Additional();
        return dialog;
    }

    // Pickers. The first callback is told the card, by its number or by what card it is; the second runs whenever the dialog
    // has gone.

    public static UIDialogSelectActor CreateSelectActor(Action<long>? selectDel, Action? finishDel, App.UI ui, string tagName) =>
        CreatePicker<UIDialogSelectActor>(selectDel, finishDel, ui, tagName);

    public static UIDialogSelectActorArbeit CreateSelectActorArbeit(
        Action<long>? selectDel, Action? finishDel, App.UI ui, string tagName) =>
        CreatePicker<UIDialogSelectActorArbeit>(selectDel, finishDel, ui, tagName);

    /// <summary>
    /// Reports an int where the other pickers report a long, so it can't go through CreatePicker
    /// and repeats its steps. Changes to the shared window, title or buttons must be made in both
    /// places.
    /// </summary>
    public static UIDialogSelectActorPerformance CreateSelectActorPerformance(
        Action<int>? selectDel, Action? finishDel, App.UI ui, string tagName)
    {
        var dialog = create<UIDialogSelectActorPerformance>(
            Window.Wide, Icon.Info, PickerTitle, IconList, Button.S_Mi, ui, tagName, center: Closing(Label.Close, finishDel));
        dialog.Additional(selectDel, finishDel, tagName);
        return dialog;
    }

    public static UIDialogCompareActor CreateCompareActor(Action<long>? selectDel, Action? finishDel, App.UI ui, string tagName)
    {
        // Takes the prefab with the info part, and Cancel and OK in place of a lone Close, so a
        // card is reported only once it is confirmed.
        var dialog = CreateChoice<UIDialogCompareActor>(Icon.Info, PickerTitle, IconListAndInfo, chosen =>
        {
            // OK with no card picked reports nothing, yet finishDel still runs, because
            // CreateChoice calls it after this.
            if (chosen.Targer_u_card is { } card)
                selectDel?.Invoke(card.card_no);
        }, finishDel, ui, tagName);
        // The dialog gets both callbacks as well, besides those already bound to its buttons.
        dialog.Additional(selectDel, finishDel, tagName);
        return dialog;
    }

    /// <summary>
    /// Looked up anew at each use, not kept in a field, so the text is the one SysString gives when
    /// the dialog is built.
    /// </summary>
    private static string SortTitle => SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Sort_Title001);

    private static string PickerTitle => SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Cont_Title01);

    /// <param name="choose">Told the dialog after OK, to take from it what was chosen.</param>
    private static T CreateChoice<T>(
        Icon icon, string title, string content, Action<T> choose, Action? finishDel, App.UI ui, string? tagName)
        where T : UIDialog, new()
    {
        // The OK callback needs the dialog that create has yet to return. It captures this
        // variable, not its value, so it sees the finished dialog as long as it runs after the
        // assignment below. The null! holds only until then.
        T dialog = null!;
        return dialog = create<T>(
            Window.Wide, icon, title, content, Button.S_Ne_Po, ui, tagName,
            left: Closing(Label.Cancel, finishDel),
            right: Closing(Label.Ok, () =>
            {
                // The choice is told before finishDel, so whatever finishDel does can already
                // build on it. If choose throws, finishDel doesn't run.
                choose(dialog);
                finishDel?.Invoke();
            }));
    }

    /// <summary>
    /// For pickers that derive from UIDialogMemberChange and report a long. Choosing a card is left
    /// to the dialog, which gets selectDel through Additional; the button made here only closes.
    /// </summary>
    private static T CreatePicker<T>(Action<long>? selectDel, Action? finishDel, App.UI ui, string tagName)
        where T : UIDialogMemberChange, new()
    {
        var dialog = create<T>(
            Window.Wide, Icon.Info, PickerTitle, IconList, Button.S_Mi, ui, tagName, center: Closing(Label.Close, finishDel));
        // finishDel goes to the dialog as well as to the Close button, so both ways of ending have
        // it at hand.
        dialog.Additional(selectDel, finishDel, tagName);
        return dialog;
    }
}
