/*
 * Keeps one dialog and refills it at each In with labels, a title and a callback. A tap goes to
 * Choose, which lights the button and notes its number in _pending. OK closes the dialog and
 * passes that number to _chosen; Cancel closes it and tells nobody.
 */
namespace K7.Game;

/// <summary>Lets the player choose one of a few numbered buttons. Only OK tells the choice.</summary>
public sealed class StoryChoiceDialog
{
    private readonly KeptDialog<UIDialog> _dialog;
    private Action<int>? _chosen;
    private int _pending;

    public StoryChoiceDialog(UIDialog.Window window, string content) => _dialog = new(() => Make(window, content));

    /// <param name="value">The button in force.</param>
    public void In(int value, Dictionary<int, StoryUtil.FilterBtn6Class> table, string title, Action<int>? chosen)
    {
        var content = _dialog.Dialog.ui!.GetComponent<UIDialogSortBtn3Item>()!;
        var buttons = content.grid.button;
        _dialog.Dialog.SetTitleText(title);
        content.Label.Write(SysString.GetCommon(FixedStringAppStringCmn.ID.DispCondition));
        for (var i = 0; i < buttons.Length; i++)
        {
            // The table counts from 1, so buttons[0] takes entry 1. A number that the table lacks
            // disables its button and gives it a null label.
            buttons[i].Enable(table.TryGetValue(i + 1, out var choice));
            buttons[i].Set(choice?.btnLabel);
        }
        content.grid.grid.LayOut();
        (_chosen, _pending) = (chosen, 1);
        // Choose indexes the buttons, so a value out of range must not reach it; _pending then
        // stays at the 1 set above.
        if (value >= 1 && value <= buttons.Length)
            Choose(content.grid, value);
        _dialog.In();
    }

    private UIDialog Make(UIDialog.Window window, string content)
    {
        // The handlers read _chosen and _pending when pressed, not when the dialog is made, which
        // lets one dialog serve different callers.
        var dialog = UIDialogManager.Create(
            window, UIDialog.Icon.None, "", content, UIDialog.Button.S_Ne_Po, UIDialog.ButtonLabel.Cancel, _ => _dialog.Out(),
            UIDialog.ButtonLabel.Ok, _ => _dialog.Out(() => _chosen?.Invoke(_pending)), App.UI.Front, AppSceneStory.TagName);
        var grid = dialog.ui!.GetComponent<UIDialogSortBtn3Item>()!.grid;
        foreach (var (i, button) in grid.button.Index())
            button.GetEL().Clicked += _ => Choose(grid, i + 1);
        return dialog;
    }

    private void Choose(SortButtonContent.ButtonGrid grid, int number)
    {
        // The number counts from 1: 3 lights grid.button[2]. The others are put out first, so a
        // single one stays lit.
        _pending = number;
        grid.AllBtnSpriteOff();
        grid.button[number - 1].SpriteOn(true);
    }
}
