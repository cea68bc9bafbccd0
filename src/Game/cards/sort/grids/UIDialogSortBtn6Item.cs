/*
 * Adds the fourth to sixth buttons to the three-button content, on the same inherited grid, so
 * code that knows only the base type can still drive the first three.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>Content with a title and six buttons: the three, and a second row.</summary>
public sealed class UIDialogSortBtn6Item : UIDialogSortBtn3Item
{
    /// <summary>
    /// Names count from 1 and the array from 0: button 4 is grid.button[3], and button 6 needs a
    /// grid of at least six.
    /// </summary>
    public void SetFilterBtn4Text(string? text) => grid.btn_04.Set(text);
    public void SetFilterBtn5Text(string? text) => grid.btn_05.Set(text);
    public void SetFilterBtn6Text(string? text) => grid.btn_06.Set(text);

    public void SetFilterBtn4SpriteOn(bool on) => grid.btn_04.SpriteOn(on);
    public void SetFilterBtn5SpriteOn(bool on) => grid.btn_05.SpriteOn(on);
    public void SetFilterBtn6SpriteOn(bool on) => grid.btn_06.SpriteOn(on);

    public void EnableFilterBtn4(bool enable) => grid.btn_04.Enable(enable);
    public void EnableFilterBtn5(bool enable) => grid.btn_05.Enable(enable);
    public void EnableFilterBtn6(bool enable) => grid.btn_06.Enable(enable);

    public TouchListener GetFilterBtn4EListener() => grid.btn_04.GetEL();
    public TouchListener GetFilterBtn5EListener() => grid.btn_05.GetEL();
    public TouchListener GetFilterBtn6EListener() => grid.btn_06.GetEL();
}
