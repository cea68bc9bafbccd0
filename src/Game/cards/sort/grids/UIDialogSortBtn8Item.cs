/*
 * Holds two titled grids of eight buttons and gives each button its own methods for text, light,
 * visibility and clicks. Each method passes straight to a ButtonGrid button, so the state lives in
 * the buttons and nothing is remembered here. The sort half and the filter half mirror each other
 * and don't affect one another. Which buttons are lit, and what a click means, is left to the
 * caller.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>Content with eight buttons to sort by and eight to filter by.</summary>
public sealed class UIDialogSortBtn8Item : SortButtonContent
{
    [Part("Sort/*")] public Label sortLabel = null!;
    [Part("Filter/*")] public Label filterLabel = null!;
    /// <summary>
    /// Both grids are of the same type and use the same button names inside, so the part names Sort
    /// and Filter are what keeps them apart.
    /// </summary>
    [Part("Sort")] public ButtonGrid gridSort = null!;
    [Part("Filter")] public ButtonGrid gridFilter = null!;

    public Grid GetSortUIGrid() => gridSort.grid;

    public Grid GetFilterUIGrid() => gridFilter.grid;

    /// <summary>
    /// The number in the name is one more than the array index: button 1 is gridSort.button[0] and
    /// button 8 is gridSort.button[7]. A grid with fewer than eight buttons throws at the first
    /// missing one.
    /// </summary>
    public void SetSortBtn1Text(string? text) => gridSort.btn_01.Set(text);
    public void SetSortBtn2Text(string? text) => gridSort.btn_02.Set(text);
    public void SetSortBtn3Text(string? text) => gridSort.btn_03.Set(text);
    public void SetSortBtn4Text(string? text) => gridSort.btn_04.Set(text);
    public void SetSortBtn5Text(string? text) => gridSort.btn_05.Set(text);
    public void SetSortBtn6Text(string? text) => gridSort.btn_06.Set(text);
    public void SetSortBtn7Text(string? text) => gridSort.btn_07.Set(text);
    public void SetSortBtn8Text(string? text) => gridSort.btn_08.Set(text);

    /// <summary>
    /// Changes this button alone. To move the light from button 2 to button 5, the caller has to
    /// darken button 2 as well, or call AllBtnSpriteOff on the grid first.
    /// </summary>
    public void SetSortBtn1SpriteOn(bool on) => gridSort.btn_01.SpriteOn(on);
    public void SetSortBtn2SpriteOn(bool on) => gridSort.btn_02.SpriteOn(on);
    public void SetSortBtn3SpriteOn(bool on) => gridSort.btn_03.SpriteOn(on);
    public void SetSortBtn4SpriteOn(bool on) => gridSort.btn_04.SpriteOn(on);
    public void SetSortBtn5SpriteOn(bool on) => gridSort.btn_05.SpriteOn(on);
    public void SetSortBtn6SpriteOn(bool on) => gridSort.btn_06.SpriteOn(on);
    public void SetSortBtn7SpriteOn(bool on) => gridSort.btn_07.SpriteOn(on);
    public void SetSortBtn8SpriteOn(bool on) => gridSort.btn_08.SpriteOn(on);

    /// <summary>
    /// Shows or hides the button but doesn't arrange the grid again; UIDialogSort, for one, calls
    /// LayOut on its grid after such changes.
    /// </summary>
    public void EnableSortBtn1(bool enable) => gridSort.btn_01.Enable(enable);
    public void EnableSortBtn2(bool enable) => gridSort.btn_02.Enable(enable);
    public void EnableSortBtn3(bool enable) => gridSort.btn_03.Enable(enable);
    public void EnableSortBtn4(bool enable) => gridSort.btn_04.Enable(enable);
    public void EnableSortBtn5(bool enable) => gridSort.btn_05.Enable(enable);
    public void EnableSortBtn6(bool enable) => gridSort.btn_06.Enable(enable);
    public void EnableSortBtn7(bool enable) => gridSort.btn_07.Enable(enable);
    public void EnableSortBtn8(bool enable) => gridSort.btn_08.Enable(enable);

    /// <summary>
    /// The first call clears what the button's listener did on a click, since the template would
    /// light buttons by itself, and then brings in the click sound. Later calls return the listener
    /// with its handlers kept, so a handler added at each opening would pile up and run several
    /// times for one click.
    /// </summary>
    public TouchListener GetSortBtn1EListener() => gridSort.btn_01.GetEL();
    public TouchListener GetSortBtn2EListener() => gridSort.btn_02.GetEL();
    public TouchListener GetSortBtn3EListener() => gridSort.btn_03.GetEL();
    public TouchListener GetSortBtn4EListener() => gridSort.btn_04.GetEL();
    public TouchListener GetSortBtn5EListener() => gridSort.btn_05.GetEL();
    public TouchListener GetSortBtn6EListener() => gridSort.btn_06.GetEL();
    public TouchListener GetSortBtn7EListener() => gridSort.btn_07.GetEL();
    public TouchListener GetSortBtn8EListener() => gridSort.btn_08.GetEL();

    /// <summary>
    /// From here on the same set of methods works on gridFilter, with the same numbering from 1 to
    /// 8.
    /// </summary>
    public void SetFilterBtn1Text(string? text) => gridFilter.btn_01.Set(text);
    public void SetFilterBtn2Text(string? text) => gridFilter.btn_02.Set(text);
    public void SetFilterBtn3Text(string? text) => gridFilter.btn_03.Set(text);
    public void SetFilterBtn4Text(string? text) => gridFilter.btn_04.Set(text);
    public void SetFilterBtn5Text(string? text) => gridFilter.btn_05.Set(text);
    public void SetFilterBtn6Text(string? text) => gridFilter.btn_06.Set(text);
    public void SetFilterBtn7Text(string? text) => gridFilter.btn_07.Set(text);
    public void SetFilterBtn8Text(string? text) => gridFilter.btn_08.Set(text);

    /// <summary>
    /// Lighting a filter leaves the sort buttons alone, as each grid has its own array;
    /// AllBtnSpriteOff likewise clears one grid only.
    /// </summary>
    public void SetFilterBtn1SpriteOn(bool on) => gridFilter.btn_01.SpriteOn(on);
    public void SetFilterBtn2SpriteOn(bool on) => gridFilter.btn_02.SpriteOn(on);
    public void SetFilterBtn3SpriteOn(bool on) => gridFilter.btn_03.SpriteOn(on);
    public void SetFilterBtn4SpriteOn(bool on) => gridFilter.btn_04.SpriteOn(on);
    public void SetFilterBtn5SpriteOn(bool on) => gridFilter.btn_05.SpriteOn(on);
    public void SetFilterBtn6SpriteOn(bool on) => gridFilter.btn_06.SpriteOn(on);
    public void SetFilterBtn7SpriteOn(bool on) => gridFilter.btn_07.SpriteOn(on);
    public void SetFilterBtn8SpriteOn(bool on) => gridFilter.btn_08.SpriteOn(on);

    public void EnableFilterBtn1(bool enable) => gridFilter.btn_01.Enable(enable);
    public void EnableFilterBtn2(bool enable) => gridFilter.btn_02.Enable(enable);
    public void EnableFilterBtn3(bool enable) => gridFilter.btn_03.Enable(enable);
    public void EnableFilterBtn4(bool enable) => gridFilter.btn_04.Enable(enable);
    public void EnableFilterBtn5(bool enable) => gridFilter.btn_05.Enable(enable);
    public void EnableFilterBtn6(bool enable) => gridFilter.btn_06.Enable(enable);
    public void EnableFilterBtn7(bool enable) => gridFilter.btn_07.Enable(enable);
    public void EnableFilterBtn8(bool enable) => gridFilter.btn_08.Enable(enable);

    /// <summary>
    /// Each button notes for itself whether its listener was cleared, so the first call for one
    /// filter button leaves the handlers of the other seven in place.
    /// </summary>
    public TouchListener GetFilterBtn1EListener() => gridFilter.btn_01.GetEL();
    public TouchListener GetFilterBtn2EListener() => gridFilter.btn_02.GetEL();
    public TouchListener GetFilterBtn3EListener() => gridFilter.btn_03.GetEL();
    public TouchListener GetFilterBtn4EListener() => gridFilter.btn_04.GetEL();
    public TouchListener GetFilterBtn5EListener() => gridFilter.btn_05.GetEL();
    public TouchListener GetFilterBtn6EListener() => gridFilter.btn_06.GetEL();
    public TouchListener GetFilterBtn7EListener() => gridFilter.btn_07.GetEL();
    public TouchListener GetFilterBtn8EListener() => gridFilter.btn_08.GetEL();
}
