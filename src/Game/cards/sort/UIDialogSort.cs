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

    private CommonFilterButtons m_sortButtons = null!;
    private CommonFilterButtons m_filterButtons = null!;

    public SortType currentSortType { get; set; }

    public FilterType currentFilterType { get; set; }

    /// <summary>Called once, by whoever built the dialog.</summary>
    public void Additional()
    {
        var rows = ui!.GetComponentsInChildren<CommonFilterButtons>(includeInactive: true);
        (m_sortButtons, m_filterButtons) = (rows[0], rows[1]);
    }

    /// <param name="displaySort">What the buttons stand for, nothing for a free place; the usual keys when it isn't given.</param>
    /// <param name="displayFilter">The same for the filters.</param>
    public void In(
        SortType initSortType, FilterType initFilterType, List<SortType?>? displaySort = null, List<FilterType?>? displayFilter = null,
        GameObjectDelegate? finishDel = null)
    {
        (currentSortType, currentFilterType) = (initSortType, initFilterType);
        displayButton(displaySort, displayFilter);
        In(finishDel);
    }

    public void displayButton(List<SortType?>? displaySort = null, List<FilterType?>? displayFilter = null)
    {
        Show(m_sortButtons, displaySort ?? m_defaultSortList, currentSortType, SortFilterCommon.NameOf, key => currentSortType = key);
        Show(m_filterButtons, displayFilter ?? m_defaultFilterList, currentFilterType, SortFilterCommon.NameOf, test => currentFilterType = test);
    }

    private static void Show<T>(CommonFilterButtons row, List<T?> choices, T current, Func<T, string> nameOf, Action<T> choose)
        where T : struct, Enum
    {
        for (var i = 0; i < ButtonCount; i++)
        {
            var index = i;
            var choice = i < choices.Count ? choices[i] : null;
            row.SetActive(i, choice is not null);
            if (choice is not { } value)
                continue;
            row.SetButtonLabel(i, nameOf(value));
            row.SetDelegate(i, _ =>
            {
                row.SelectOneButton(index);
                choose(value);
            });
        }
        row.SelectOneButton(Math.Max(0, choices.IndexOf(current)));
    }
}
