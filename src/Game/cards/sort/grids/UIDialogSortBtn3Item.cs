/*
 * Gives each of three buttons in one grid its own methods for text, light, visibility and clicks;
 * each passes the call to the shared ButtonGrid, which derived content uses too.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>Content with a title and three buttons.</summary>
public class UIDialogSortBtn3Item : SortButtonContent
{
    [Part("Filter/*")] public Label Label = null!;
    [Part("Filter")] public ButtonGrid grid = null!;

    public void SetFilterBtn1Text(string? text) => grid.btn_01.Set(text);
    public void SetFilterBtn2Text(string? text) => grid.btn_02.Set(text);
    public void SetFilterBtn3Text(string? text) => grid.btn_03.Set(text);

    public void SetFilterBtn1SpriteOn(bool on) => grid.btn_01.SpriteOn(on);
    public void SetFilterBtn2SpriteOn(bool on) => grid.btn_02.SpriteOn(on);
    public void SetFilterBtn3SpriteOn(bool on) => grid.btn_03.SpriteOn(on);

    public void EnableFilterBtn1(bool enable) => grid.btn_01.Enable(enable);
    public void EnableFilterBtn2(bool enable) => grid.btn_02.Enable(enable);
    public void EnableFilterBtn3(bool enable) => grid.btn_03.Enable(enable);

    /// <summary>
    /// The first call for a button drops the clicks its listener had and brings in the click sound;
    /// later calls leave the handlers as they are.
    /// </summary>
    public TouchListener GetFilterBtn1EListener() => grid.btn_01.GetEL();
    public TouchListener GetFilterBtn2EListener() => grid.btn_02.GetEL();
    public TouchListener GetFilterBtn3EListener() => grid.btn_03.GetEL();
}
