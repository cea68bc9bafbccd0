using System.Globalization;

namespace K7.Game;

/// <summary>The list of a picker: icons of cards, and above them how many there are and how they are sorted.</summary>
public class UIDialogSelectActorMain : UIDialogScrollView
{
    [Part] private CommonSortButtonSet? m_sortButtons;
    [Part("Label_CardNum")] private Label? m_cardNumLabel;

    /// <summary>Called once, when the dialog has been built.</summary>
    /// <param name="onSort">The player wants to sort and filter.</param>
    /// <param name="onTurn">The player wants it the other way round.</param>
    public void Setup(string tagName, Action onSort, Action onTurn)
    {
        TagName = tagName;
        scrollViewCamera?.FastScrollView();
        SetBlankText(SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Cont_Blank01));
        m_sortButtons?.SetDelegateMain(onSort);
        m_sortButtons?.SetDelegateSub(_ => onTurn());
    }

    public void SetOrderSprite(bool isDescending) =>
        m_sortButtons?.SetArrow(isDescending ? CommonSortButtonSet.ArrowType.Down : CommonSortButtonSet.ArrowType.Up);

    /// <summary>How many cards there are, and how many the player has room for.</summary>
    public void SetHaveLabel(int count) => SetHaveLabel(count, SysUser.CardCountMax);

    public void SetHaveLabel(int count, int max) =>
        m_cardNumLabel?.Write(string.Create(CultureInfo.InvariantCulture, $"{count}/{max}"));

    public void SetLabelSortFilter(SortFilterCommon.SortType sortType, SortFilterCommon.FilterDataBase filterData) =>
        m_sortButtons?.SetLabel(SortFilterCommon.SortFilterLabel(sortType, filterData));

    public void SetLabelSortFilter(SortFilterCommon.SortType sortType, SortFilterCommon.FilterType filterType) =>
        m_sortButtons?.SetLabel(SortFilterCommon.SortFilterLabel(sortType, filterType));

    public void SetLabelSortFilter(SortFilterCommon.SortType sortType) =>
        m_sortButtons?.SetLabel(AlbumSortFilterManager.SortFilterLabel(sortType));
}
