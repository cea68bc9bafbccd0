namespace K7.Game;

/// <summary>
/// Lets the player choose how a list of cards is sorted and filtered. OK hands back the key and a new filter; the list's owner
/// does the rest.
/// </summary>
public sealed class UIDialogCardSort : UIDialog
{
    private UIDialogCardSortFilterMain m_main = null!;

    /// <summary>Called once, by whoever built the dialog.</summary>
    public void Additional()
    {
        m_main = ui!.GetComponent<UIDialogCardSortFilterMain>()!;
        m_main.Setup();
    }

    /// <param name="selectButton">The key in force.</param>
    /// <param name="greyedOutTypeList">Keys that make no sense for the list.</param>
    /// <param name="filterData">The filter in force.</param>
    public void In(
        SortFilterCommon.SortType selectButton, List<SortFilterCommon.SortType>? greyedOutTypeList,
        SortFilterCommon.FilterData filterData, GameObjectDelegate? finishDel = null)
    {
        In(finishDel);
        m_main.ResetButton(selectButton, greyedOutTypeList ?? [], filterData);
    }

    public SortFilterCommon.SortType GetSortType() => m_main.SortType;

    public SortFilterCommon.FilterData GetFilterData() => m_main.FilterData;
}
