/*
 * Holds twelve sort keys and the card filters on two pages, of which one shows at a time. Setup
 * ties the keys and click handlers to the buttons and has to run before ResetButton, which brings
 * both pages in line with the choice in force when the dialog opens. No field keeps the chosen
 * key: the selected button is the choice, and SortType reads it back from the value that Setup
 * attached.
 */
namespace K7.Game;

using SortType = SortFilterCommon.SortType;

/// <summary>The two pages of <see cref="UIDialogCardSort"/>, behind a tab each: one key to sort by, and the filters.</summary>
public sealed class UIDialogCardSortFilterMain : MonoAutoHierarchy
{
    private const int SortPage = 0, FilterPage = 1;

    private static readonly SortType[] Keys =
    [
        SortType.Rarity, SortType.CardLevel, SortType.GetDate, SortType.CharaId,
        SortType.Total, SortType.Comedy, SortType.Action, SortType.Serious,
        SortType.CardIntimacy, SortType.BloomCount, SortType.SpecialTrainingLevel, SortType.StarSkillLevel,
    ];

    [Part] private CommonDialogTab? m_tabs;
    [Part("Page_Sort")] private CommonFilterButtons? m_sortMain;
    [Part] private UIDialogCardFilterMain? m_filterMain;

    /// <summary>
    /// None when no button is selected.
    /// </summary>
    public SortType SortType => m_sortMain?.SelectedButton?.EnumType is SortType key ? key : SortType.None;

    public SortFilterCommon.FilterData FilterData => m_filterMain?.Read() ?? new();

    public void Setup()
    {
        for (var i = 0; i < Keys.Length; i++)
        {
            m_sortMain?.SetEnum(i, Keys[i]);
            m_sortMain?.SetButtonLabel(i, SortFilterCommon.NameOf(Keys[i]));
            // Each handler needs its own copy: a for loop has a single i for all its closures, and
            // it stands at 12 by the time of a click.
            var index = i;
            m_sortMain?.SetDelegate(i, _ => Choose(index));
        }
        m_filterMain?.Setup();
        m_tabs?.SetDelegate(SortPage, _ => onSort());
        m_tabs?.SetDelegate(FilterPage, _ => onFilter());
    }

    public void ResetButton(SortType sortType, List<SortType> greyedOutTypeList, SortFilterCommon.FilterData filterData)
    {
        onSort();
        for (var i = 0; i < Keys.Length; i++)
        {
            var isGreyedOut = greyedOutTypeList.Contains(Keys[i]);
            m_sortMain?.EnableColor(i, Keys[i] == sortType);
            m_sortMain?.SetGreyedOut(i, isGreyedOut);
            m_sortMain?.EnableCollider(i, !isGreyedOut);
        }
        m_filterMain?.Write(filterData);
    }

    public void onSort() => Show(SortPage);

    public void onFilter() => Show(FilterPage);

    /// <summary>Only the key that was lit goes dark: the others may be greyed out, and stay so.</summary>
    private void Choose(int index)
    {
        if (m_sortMain!.SelectedButton is { } before)
        {
            // ResetButton switched off the collider of each greyed-out key, so the collider tells
            // whether this button goes back to grey. A click on the key already lit darkens it
            // here and lights it again below.
            before.EnableButtonColor(false);
            before.SetGreyedOut(!before.IsCollider);
        }
        m_sortMain.EnableColor(index, true);
    }

    private void Show(int page)
    {
        m_tabs?.SelectOneButton(page);
        m_sortMain?.Object.SetActive(page == SortPage);
        m_filterMain?.Object.SetActive(page == FilterPage);
    }
}
