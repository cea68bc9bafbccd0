namespace K7.Game;

using FilterType = SortFilterCommon.FilterType;
using SortType = SortFilterCommon.SortType;

/// <summary>
/// Lets the player choose one key to sort by and one test to filter by, out of ten each. A row may leave places free. It only
/// remembers the choice; whoever opened it takes it from there.
/// </summary>
public sealed class UIDialogSort : UIDialog
{
    /// <summary>Buttons in a row.</summary>
    public const int ButtonCount = 10;

    private static readonly List<SortType?> m_defaultSortList =
    [
        SortType.Rarity, SortType.CardIntimacy, SortType.CardLevel, SortType.GetDate, SortType.BloomCount,
        SortType.SpecialTrainingLevel, SortType.Total, SortType.Comedy, SortType.Action, SortType.Serious,
    ];

    private static readonly List<FilterType?> m_defaultFilterList =
    [
        FilterType.None, FilterType.Comedy, FilterType.Action, FilterType.Serious, null,
        FilterType.Spring, FilterType.Summer, FilterType.Autumn, FilterType.Winter, FilterType.TeamTypeOthers,
    ];

    private UIDialogSortBtn10Item m_sortBtnMain = null!;

    public SortType currentSortType { get; set; }

    public FilterType currentFilterType { get; set; }

    /// <summary>Called once, by whoever built the dialog.</summary>
    public void Additional()
    {
        m_sortBtnMain = ui!.GetComponent<UIDialogSortBtn10Item>()!;
        m_sortBtnMain.GetSortUIGrid().HideInactive = m_sortBtnMain.GetFilterUIGrid().HideInactive = false;
    }

    /// <param name="displaySort">
    /// What the buttons stand for, nothing for a free place; the usual keys when it isn't given.
    /// </param>
    /// <param name="displayFilter">The same for the filters.</param>
    public void In(
        SortType initSortType, FilterType initFilterType, List<SortType?>? displaySort = null,
        List<FilterType?>? displayFilter = null, GameObjectDelegate? finishDel = null)
    {
        (currentSortType, currentFilterType) = (initSortType, initFilterType);
        displayButton(displaySort, displayFilter);
        In(finishDel);
    }

    public void displayButton(List<SortType?>? displaySort = null, List<FilterType?>? displayFilter = null)
    {
        Show(
            m_sortBtnMain.sortList, displaySort ?? m_defaultSortList, currentSortType,
            SortFilterCommon.NameOf, key => currentSortType = key);
        Show(
            m_sortBtnMain.filterList, displayFilter ?? m_defaultFilterList, currentFilterType,
            SortFilterCommon.NameOf, test => currentFilterType = test);
    }

    private static void Show<T>(
        SortButtonContent.ButtonGrid row, List<T?> choices, T current, Func<T, string> nameOf, Action<T> choose)
        where T : struct, Enum
    {
        for (var i = 0; i < ButtonCount; i++)
        {
            var index = i;
            var choice = i < choices.Count ? choices[i] : null;
            row.button[i].Enable(choice is not null);
            if (choice is not { } value)
                continue;
            row.button[i].Set(nameOf(value));
            row.button[i].SetDelegate(() =>
            {
                Light(index);
                choose(value);
            });
        }
        Light(Math.Max(0, choices.IndexOf(current)));
        row.grid.LayOut();

        void Light(int index)
        {
            row.AllBtnSpriteOff();
            row.button[index].SpriteOn(true);
        }
    }
}
