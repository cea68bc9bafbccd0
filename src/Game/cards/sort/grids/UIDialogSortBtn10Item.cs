/*
 * Names the two titles and the two button grids that UIDialogSort fills, with shortcuts that pass
 * a call on to one button by its place.
 */
namespace K7.Game;

/// <summary>Content with ten buttons to sort by and ten to filter by.</summary>
public sealed class UIDialogSortBtn10Item : SortButtonContent
{
    public const int ButtonNum = 10;

    [Part("Sort/*")] public Label sortLabel = null!;
    [Part("Filter/*")] public Label filterLabel = null!;
    [Part("Sort")] public ButtonGrid sortList = null!;
    [Part("Filter")] public ButtonGrid filterList = null!;

    public Grid GetSortUIGrid() => sortList.grid;

    public Grid GetFilterUIGrid() => filterList.grid;

    /// <summary>
    /// Places run from 0 to 9, and the array throws on an index outside it. ButtonGrid has names
    /// for its first eight buttons only, so the last two are reached by index.
    /// </summary>
    public void SetSortText(int index, string? text) => sortList.button[index].Set(text);

    public void SetSortSpriteOn(int index, bool on) => sortList.button[index].SpriteOn(on);

    public void EnableSort(int index, bool enable) => sortList.button[index].Enable(enable);

    public void SetFilterText(int index, string? text) => filterList.button[index].Set(text);

    public void SetFilterSpriteOn(int index, bool on) => filterList.button[index].SpriteOn(on);

    public void EnableFilter(int index, bool enable) => filterList.button[index].Enable(enable);
}
