namespace K7.Game;

using SortType = SortFilterCommon.SortType;
using UnitType = Sys.UnitType;

/// <summary>
/// Lets the player choose one of his cards for a place in a deck. Cards that can't stand there are greyed out and come last;
/// holding a card shows it in detail. How the list is sorted is kept for each kind of deck. What a tap does is up to the
/// dialogs derived from this one.
/// </summary>
public class UIDialogMemberChange : UIDialog
{
    /// <summary>The number of the card in an empty place.</summary>
    public const long SelectNone = -1;

    public const string Key_Charactor_Count = "memberChangeDialog_Charactor_Count";

    private const string PerformanceList = "memberChangeDialog_performance";
    private const string LessonList = "memberChangeDialog_lesson";
    private const string FavoriteList = "memberChangeDialog_favorite";
    private const string WorkList = "memberChangeDialog_work";

    protected Action<long>? m_selectFinishDel;
    protected Action? m_finishDel;

    /// <summary>The card that has the place now.</summary>
    protected UCardObject? m_u_card;

    protected List<MEventBoostCardObject>? m_eventBoostCardObjectList;
    protected bool m_isBoostParam;

    /// <summary>The cards that the list is about.</summary>
    protected List<UCardObject> m_displayList = [];

    protected List<UCardObject> m_grayedOutList = [];

    private readonly List<UCardObject> m_u_cards_set = [];
    private UIDialogSelectActorMain m_scrollView = null!;
    private UIDialogCardSort? m_dialogSort;
    private CardListSettings m_settings = null!;
    private UCardObject? m_currentLeadCardNum;
    private string m_tagName = "";

    protected UnitType UnitType { get; private set; }

    protected int UnitNumber { get; private set; }

    /// <summary>Called once, by whoever built the dialog.</summary>
    /// <param name="selectFinishDel">Told the chosen card, once the dialog is away.</param>
    /// <param name="finishDel">Runs whenever the dialog has gone.</param>
    public virtual void Additional(Action<long>? selectFinishDel, Action? finishDel, string tagName)
    {
        (m_selectFinishDel, m_finishDel, m_tagName) = (selectFinishDel, finishDel, tagName);
        m_scrollView = ui!.GetComponentInChildren<UIDialogSelectActorMain>(includeInactive: true)!;
        m_scrollView.Setup(tagName, inSortDialog, pressUpDown);
    }

    /// <param name="cardNum">The card that has the place now; below 1 for an empty place.</param>
    /// <param name="unitNumber">Which of the decks it is.</param>
    /// <param name="isLead">Whether the place is the leader's.</param>
    /// <param name="eventBoostCardObjectList">What an event does for cards.</param>
    /// <param name="isBoostParam">Whether cards count with the values that they have in the event.</param>
    public void In(
        long cardNum, UnitType unitType, int unitNumber, GameObjectDelegate? finishDel = null,
        GameObjectDelegate? updateDel = null, bool isLead = false, List<MEventBoostCardObject>? eventBoostCardObjectList = null,
        bool isBoostParam = false) =>
        In(
            SysUser.GetCardObject(cardNum), unitType, unitNumber, finishDel, updateDel, isLead, eventBoostCardObjectList,
            isBoostParam);

    /// <inheritdoc
    /// cref="In(long, UnitType, int, GameObjectDelegate?, GameObjectDelegate?, bool, List{MEventBoostCardObject}?, bool)"/>
    public void In(
        UCardObject? u_card, UnitType unitType, int unitNumber, GameObjectDelegate? finishDel = null,
        GameObjectDelegate? updateDel = null, bool isLead = false, List<MEventBoostCardObject>? eventBoostCardObjectList = null,
        bool isBoostParam = false)
    {
        (m_u_card, UnitType, UnitNumber) = (u_card, unitType, unitNumber);
        (m_eventBoostCardObjectList, m_isBoostParam) = (eventBoostCardObjectList, isBoostParam);
        m_settings = SettingsOf(unitType);
        m_scrollView.SetLabelSortFilter(m_settings.SortType, m_settings.Filter);
        Object.SetActive(true);
        FindUnit();
        m_grayedOutList = getGreyedOutList(isLead);
        m_displayList = getDisplayList();
        IconGrid.OnStart(
            m_scrollView.linkItem!, [.. SysUser.Instance.u_card ?? []], m_settings.SortType, m_settings.Filter,
            m_scrollView.scrollViewCamera!, onClick, onLongTap, m_tagName,
            afterCreate: () =>
            {
                sort();
                beforeIn();
                In(finishDel, updateDel);
            },
            greyedOutList: m_grayedOutList, leadRibbonList: m_currentLeadCardNum is { } lead ? [lead] : [],
            setRibbonList: m_u_cards_set, sameRibbonList: getSameList(), eventBoostCardObjectList: eventBoostCardObjectList,
            isBoostParam: isBoostParam);
    }

    public override void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) => base.Out(
        target =>
        {
            m_settings.Save();
            CardIconManager.Instance?.OnEnd();
            finishDel?.Invoke(target);
            if (UnitType == UnitType.Favorite)
                ChangeBackground();
        },
        updateDel);

    /// <summary>Shows one of the player's cards in detail.</summary>
    protected void inCardDetailDialog(
        UCardObject u_card, GameObjectDelegate? onIn, Action? onOut, double? parameter_coefficient,
        List<UICardIcon.SeasonBadge> seasonBadges) =>
        StaticDialog.CardDetail_InUserCard(u_card, onIn, onOut, parameter_coefficient, seasonBadges);

    /// <summary>Shows the card as it is in the event, if the list does.</summary>
    protected void onLongTap(UCardObject u_card)
    {
        var boosts = new CardBoosts(m_eventBoostCardObjectList);
        if (m_isBoostParam && boosts.Find(u_card.card_id) is { } boost)
            inCardDetailDialog(
                u_card, null, null, boosts.CoefficientOf(u_card.card_id), [(UICardIcon.SeasonBadge)boost.boost_type]);
        else
            inCardDetailDialog(u_card, null, null, null, boosts.BadgesOf(u_card.card_id));
    }

    // What derived dialogs do in their own way ------------------------------------------------------------------------

    /// <summary>A card that can be chosen was tapped.</summary>
    protected virtual void onClick(UCardObject u_card)
    {
    }

    /// <summary>The list is there; the dialog comes in next.</summary>
    protected virtual void beforeIn()
    {
    }

    protected virtual List<UCardObject> getDisplayList() => [.. SysUser.Instance.u_card ?? []];

    /// <summary>The cards that can't have the place.</summary>
    protected virtual List<UCardObject> getGreyedOutList(bool isLead)
    {
        var greyedOut = SysUser.GetOthersList();
        if (m_u_card is not null)
            greyedOut.Add(m_u_card);
        if (UnitType == UnitType.Performance
            && (Sys.AttrType)UnitNumber is >= Sys.AttrType.Comedy and <= Sys.AttrType.Serious and var attr)
        {
            // Each of these decks is led by somebody who is best at its kind of acting.
            if (isLead)
                greyedOut.AddRange(SysUser.GetAttrList(attr));
            else if (m_u_card is not null && SysMaster.GetCardObject(m_u_card.card_id)?.attr_type != (int)attr
                && m_currentLeadCardNum is not null)
                greyedOut.Add(m_currentLeadCardNum);
        }
        if (UnitType == UnitType.Favorite && m_u_card is null)
            greyedOut.AddRange(CardsOf(SysUser.GetUnitArray(UnitType.Favorite, 1)));
        return [.. greyedOut.DistinctBy(card => card.card_no)];
    }

    /// <summary>The cards that are marked as another one of somebody who is there already.</summary>
    protected virtual List<UCardObject>? getSameList() => null;

    // The list -------------------------------------------------------------------------------------------------------

    /// <summary>The screen's own grid, which serves this list meanwhile, or one of the dialog's own.</summary>
    protected CardIconManager IconGrid => CardIconManager.Instance ?? Object.AddComponent<CardIconManager>();

    private static IEnumerable<UCardObject> CardsOf(long?[]? numbers) =>
        (numbers ?? []).Select(number => SysUser.GetCardObject(number ?? 0)).OfType<UCardObject>();

    /// <summary>What the list for such a deck is sorted by. All decks of a kind share it.</summary>
    public static SortType getSortType(UnitType unitType, int unitNumber) => SettingsOf(unitType).SortType;

    private static CardListSettings SettingsOf(UnitType unitType)
    {
        CardListSettings.ForgetOutdatedFilters(Key_Charactor_Count, PerformanceList, LessonList, FavoriteList, WorkList);
        return unitType switch
        {
            UnitType.Performance => Settings(PerformanceList, SortType.Rarity),
            UnitType.Lesson => Settings(LessonList, SortType.CardIntimacy),
            UnitType.Favorite => Settings(FavoriteList, SortType.Rarity),
            UnitType.Work => Settings(WorkList, SortType.Rarity),
            _ => Settings(null, SortType.Rarity),
        };

        static CardListSettings Settings(string? name, SortType sortType) =>
            new(name, sortType, SortFilterCommon.OrderType.Descending);
    }

    /// <summary>Who has the other places of the deck. Those who work together have no leader.</summary>
    private void FindUnit()
    {
        m_currentLeadCardNum = null;
        m_u_cards_set.Clear();
        var places = SysUser.GetUnitArray(UnitType, UnitNumber) ?? [];
        if (UnitType != UnitType.Work && places is [var lead, .. var others])
        {
            m_currentLeadCardNum = SysUser.GetCardObject(lead ?? 0);
            places = others;
        }
        m_u_cards_set.AddRange(CardsOf(places));
    }

    private void sort()
    {
        m_scrollView.SetOrderSprite(m_settings.IsDescending);
        var cards = getViewList();
        IconGrid.OnSort(cards, m_settings.SortType, m_settings.Filter, true);
        m_scrollView.SetHaveLabel(cards.Count);
        m_scrollView.EnableBlankText(cards.Count == 0);
    }

    /// <summary>Those who can be chosen come first.</summary>
    private List<UCardObject> getViewList()
    {
        var greyedOut = m_grayedOutList.Select(card => card.card_no).ToHashSet();
        return [.. Sorted(m_displayList.FindAll(card => !greyedOut.Contains(card.card_no))), .. Sorted(m_grayedOutList)];
    }

    private List<UCardObject> Sorted(List<UCardObject> cards) => CardSortFilterManager.SortFilter(
        cards, m_settings.OrderType, m_settings.SortType, m_settings.Filter, m_eventBoostCardObjectList, m_isBoostParam);

    private void pressUpDown()
    {
        m_settings.TurnOrder();
        sort();
    }

    private void inSortDialog()
    {
        m_dialogSort = m_dialogSort.OrNone() ?? UIDialogManager.CreateCardSort(null, OnSorted, App.UI.Fore, m_tagName);
        // What a deck makes nothing of.
        List<SortType> greyedOut = UnitType switch
        {
            UnitType.Performance => [SortType.CardIntimacy],
            UnitType.Lesson or UnitType.Favorite => [SortType.Total, SortType.Comedy, SortType.Action, SortType.Serious],
            _ => [],
        };
        m_dialogSort.In(m_settings.SortType, greyedOut, m_settings.Filter);
    }

    private void OnSorted(SortType sortType, SortFilterCommon.FilterData filterData)
    {
        (m_settings.SortType, m_settings.Filter) = (sortType, filterData);
        m_scrollView.SetLabelSortFilter(sortType, filterData);
        sort();
    }

    /// <summary>The background shows the season of the favourite who stands on the home screen.</summary>
    private static void ChangeBackground()
    {
        if (SysUser.Instance.u_deck_favorite is not [var deck, ..])
            return;
        var number = AppGlobalManager.GetInt("MypageMain_SelectCharaNumber", 0) switch
        {
            1 => deck.card_no_2,
            2 => deck.card_no_3,
            3 => deck.card_no_4,
            4 => deck.card_no_5,
            _ => null,
        };
        if (SysUser.GetCardObject(number ?? deck.card_no_1) is not { } card
            || SysMaster.GetCardObject(card.card_id) is not { } m_card)
            return;
        var team = SysMaster.GetTeamType(m_card.chara_id);
        StaticMenu.Instance?.BgChange(
            team is >= Sys.TeamType.Spring and <= Sys.TeamType.Winter ? team : Sys.TeamType.Spring, true);
    }
}
