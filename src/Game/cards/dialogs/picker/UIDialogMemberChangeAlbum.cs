/*
 * Shows a grid of album cards and leaves it to a subclass to act on the tapped one. Additional
 * comes first and fixes the list view, the callbacks and the full list of ids. In then loads the
 * settings and starts the icon grid, which sorts and opens the dialog once its icons exist.
 * Turning the order or choosing in the sort dialog changes m_settings and goes through sort, which
 * picks from m_displayMasterList. Out saves the settings and ends the grid, so it needs an In
 * before it.
 */
namespace K7.Game;

using SortType = SortFilterCommon.SortType;

/// <summary>
/// Lets the player choose from the kinds of cards that he has had, whether he still has them or not. What a tap does is up to
/// the dialogs derived from this one.
/// </summary>
public class UIDialogMemberChangeAlbum : UIDialog
{
    public const string Key_Charactor_CountAlbum = "memberChangeDialogAlbum _Charactor_Count";

    private const string AlbumList = "memberChangeAlbumDialog";

    /// <summary>What the album knows nothing of.</summary>
    private static readonly List<SortType> GreyOutTypeList =
    [
        SortType.CardLevel, SortType.StarSkillLevel, SortType.CardIntimacy, SortType.GetDate, SortType.SpecialTrainingLevel,
        SortType.Total, SortType.Comedy, SortType.Action, SortType.Serious,
    ];

    /// <summary>Members whom the player himself has had.</summary>
    private static readonly List<SortFilterCommon.FilterType> DisplayFilter =
        [SortFilterCommon.FilterType.NonOthers, SortFilterCommon.FilterType.NonGuest];

    /// <summary>
    /// This class just stores the two callbacks; a subclass has to invoke them, as
    /// UIDialogSelectActorPerformance does in the callback it hands to Out.
    /// </summary>
    protected Action<int>? m_selectFinishDel;
    protected Action? m_finishDel;

    private UIDialogSelectActorMain m_scrollView = null!;
    private UIDialogCardSort? m_dialogSort;
    private CardListSettings m_settings = null!;
    /// <summary>
    /// Filled in Additional and not changed afterwards. The grid keeps card data for the list of
    /// its first start, and an id outside that list gets a blank icon, so sorted lists must stay
    /// within this one.
    /// </summary>
    private List<int> m_displayMasterList = [];
    private List<MEventBoostCardObject>? m_eventBoostCardObjectList;
    private string m_tagName = "";

    private CardIconAlbamManager IconGrid => CardIconAlbamManager.Instance ?? Object.AddComponent<CardIconAlbamManager>();

    /// <summary>Called once, by whoever built the dialog.</summary>
    /// <param name="selectFinishDel">Told what card was chosen, once the dialog is away.</param>
    /// <param name="finishDel">Runs whenever the dialog has gone.</param>
    public virtual void Additional(Action<int>? selectFinishDel, Action? finishDel, string tagName)
    {
        (m_selectFinishDel, m_finishDel, m_tagName) = (selectFinishDel, finishDel, tagName);
        m_scrollView = ui!.GetComponentInChildren<UIDialogSelectActorMain>(includeInactive: true)!;
        m_scrollView.Setup(tagName, inSortDialog, pressUpDown);
        var filter = new SortFilterCommon.AlbumFilterData { commonFilterData = { filterTypeList = DisplayFilter } };
        m_displayMasterList = AlbumSortFilterManager.SortFilter(
            SortFilterCommon.OrderType.Ascending, SortType.Rarity, filter, null, false);
    }

    /// <param name="eventBoostCardObjectList">What an event does for cards.</param>
    public void In(List<MEventBoostCardObject>? eventBoostCardObjectList)
    {
        m_eventBoostCardObjectList = eventBoostCardObjectList;
        CardListSettings.ForgetOutdatedFilters(Key_Charactor_CountAlbum, AlbumList);
        m_settings = new CardListSettings(AlbumList, SortType.Rarity, SortFilterCommon.OrderType.Ascending);
        m_scrollView.SetLabelSortFilter(m_settings.SortType, m_settings.Filter);
        Object.SetActive(true);
        IconGrid.OnStart(
            m_scrollView.linkItem!, m_displayMasterList, m_scrollView.scrollViewCamera!, m_settings.SortType, m_settings.Filter,
            onClick, onLongTap, null, m_tagName,
            () =>
            {
                // The grid was started with the whole list, so the saved order and filter are
                // applied here, before the dialog opens.
                sort();
                In();
            },
            eventBoostCardObjectList, viewNew: false);
    }

    public override void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) => base.Out(
        target =>
        {
            // Runs ahead of finishDel, so the grid has dropped its touch handlers and released its
            // pictures by the time a subclass reports the choice.
            m_settings.Save();
            CardIconAlbamManager.Instance?.OnEnd();
            finishDel?.Invoke(target);
        },
        updateDel);

    protected virtual void onClick(int card_id)
    {
    }

    protected void inCardDetailDialog(int card_id, List<UICardIcon.SeasonBadge> seasonBadges) =>
        StaticDialog.CardDetail_InAlbumCard(card_id, seasonBadges: seasonBadges);

    /// <summary>
    /// Passes on the first badge at most; a card without badges gives an empty list.
    /// </summary>
    private void onLongTap(int card_id) => inCardDetailDialog(
        card_id, [.. new CardBoosts(m_eventBoostCardObjectList).BadgesOf(card_id).Take(1)]);

    private void sort()
    {
        var cards = AlbumSortFilterManager.SortFilter(
            m_settings.OrderType, m_settings.SortType, m_settings.Filter, m_eventBoostCardObjectList, false, m_displayMasterList);
        IconGrid.OnSort(cards, m_settings.SortType, m_settings.Filter);
        m_scrollView.SetOrderSprite(m_settings.IsDescending);
        // If the filter leaves 12 of 80 cards, the label reads 12/80; at 0 the blank text appears
        // as well.
        m_scrollView.SetHaveLabel(cards.Count, m_displayMasterList.Count);
        m_scrollView.EnableBlankText(cards.Count == 0);
    }

    private void pressUpDown()
    {
        m_settings.TurnOrder();
        sort();
    }

    private void inSortDialog()
    {
        // The field keeps the sort dialog for later openings; another is created only when OrNone
        // gives null.
        m_dialogSort = m_dialogSort.OrNone() ?? UIDialogManager.CreateCardSort(null, OnSorted, App.UI.Fore, m_tagName);
        m_dialogSort.In(m_settings.SortType, GreyOutTypeList, m_settings.Filter);
    }

    /// <summary>
    /// The settings must be replaced before sort, which reads them; they are not saved until Out.
    /// </summary>
    private void OnSorted(SortType sortType, SortFilterCommon.FilterData filterData)
    {
        (m_settings.SortType, m_settings.Filter) = (sortType, filterData);
        m_scrollView.SetLabelSortFilter(sortType, filterData);
        sort();
    }
}
