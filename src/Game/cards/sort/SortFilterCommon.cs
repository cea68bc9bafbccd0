namespace K7.Game;

/// <summary>
/// Sorts and filters cards for every list that shows them. Thousands of cards take some milliseconds: what a card is worth
/// is reckoned once, then filtered, then compared by a chain of keys, each in its own direction.
/// </summary>
public abstract partial class SortFilterCommon
{
    /// <summary>What decides between cards that are equal by the chosen key.</summary>
    private static readonly SortType[] m_defaultSortTypeArray =
    [
        SortType.Rarity, SortType.BloomCount, SortType.CardLevel, SortType.CardId, SortType.SpecialTrainingLevel,
        SortType.CardIntimacy, SortType.AttrType, SortType.GetDate,
    ];

    /// <summary>By character, each one's best cards come first.</summary>
    private static readonly (SortType Key, OrderType Order)[] m_defaultSortTypeCharaArry =
    [
        (SortType.CharaId, OrderType.Ascending), (SortType.Rarity, OrderType.Descending),
        (SortType.BloomCount, OrderType.Ascending), (SortType.CardId, OrderType.Ascending),
        (SortType.CardLevel, OrderType.Descending), (SortType.SpecialTrainingLevel, OrderType.Descending),
        (SortType.CardIntimacy, OrderType.Descending), (SortType.GetDate, OrderType.Descending),
    ];

    /// <summary>The chain of the sort in progress: the first key by which two cards differ decides.</summary>
    private static readonly PerGame<List<(SortType Key, OrderType Order)>> m_sortOrderData = new(() => []);

    protected SortFilterCommon()
    {
    }

    /// <summary>Forgets the chain of the last sort.</summary>
    public static void OnInit() => m_sortOrderData.Value = [];

    /// <summary>The chain of one chosen key, with what decides between equals.</summary>
    public static void CreateSortTypeList(SortType sortType, OrderType orderType)
    {
        if (sortType == SortType.CharaId)
        {
            foreach (var (key, order) in m_defaultSortTypeCharaArry)
                m_sortOrderData.Value.Add((key, orderType == OrderType.Ascending ? order : Opposite(order)));
            return;
        }
        if (sortType != SortType.None)
            m_sortOrderData.Value.Add((sortType, orderType));
        foreach (var key in m_defaultSortTypeArray)
            if (key != sortType)
                m_sortOrderData.Value.Add((key, orderType));
    }

    /// <summary>A chain of the caller's own.</summary>
    public static void CreateSortTypeList(List<SortType> sortTypeList, List<OrderType> orderTypeList)
    {
        for (var i = 0; i < sortTypeList.Count; i++)
            m_sortOrderData.Value.Add((sortTypeList[i], orderTypeList[i]));
    }

    /// <summary>Compares two cards by the current chain.</summary>
    public static int CompareCardParam(CardParam x, CardParam y)
    {
        foreach (var (key, order) in m_sortOrderData.Value)
            if (ValueOf(x, key).CompareTo(ValueOf(y, key)) is var result and not 0)
                return order == OrderType.Ascending ? result : -result;
        return 0;
    }

    /// <summary>The cards with these numbers, in this order. One that the player doesn't have any more is left out.</summary>
    /// <param name="boostList">What an event does for cards.</param>
    /// <param name="isBoostParam">Whether a card's values are those that it has in the event.</param>
    public static List<CardParam> ParamSetting(
        List<long> cardNoList, List<MEventBoostCardObject>? boostList, bool isBoostParam) =>
        ParamSetting(cardNoList.Select(SysUser.GetCardObject).OfType<UCardObject>(), boostList, isBoostParam);

    /// <inheritdoc cref="ParamSetting(List{long}, List{MEventBoostCardObject}?, bool)"/>
    public static List<CardParam> ParamSetting(
        IEnumerable<UCardObject> cards, List<MEventBoostCardObject>? boostList, bool isBoostParam)
    {
        var boosts = new CardBoosts(boostList);
        return [.. cards.Select(card => paramSettingBase(card.card_id, card, boosts, isBoostParam)).OfType<CardParam>()];
    }

    /// <summary>The same for kinds of cards, whether the player has any or not.</summary>
    public static List<CardParam> ParamSetting(List<int> cardIdList, List<MEventBoostCardObject>? boostList, bool isBoostParam)
    {
        var boosts = new CardBoosts(boostList);
        return [.. cardIdList.Select(card_id => paramSettingBase(card_id, null, boosts, isBoostParam)).OfType<CardParam>()];
    }

    /// <summary>Filters and sorts by one key.</summary>
    protected static List<CardParam> sortFilter(
        List<CardParam> cards, SortType sortType, OrderType orderType, FilterDataBase filter)
    {
        if (sortType == SortType.Rarity)
            return raritySortFilter(cards, orderType, filter);
        OnInit();
        CreateSortTypeList(sortType, orderType);
        return Sorted(FilterSetting(cards, filter));
    }

    /// <summary>Filters and sorts by a chain of the caller's own.</summary>
    protected static List<CardParam> sortFilter(
        List<CardParam> cards, List<SortType> sortTypeList, List<OrderType> orderTypeList, FilterDataBase filter)
    {
        OnInit();
        CreateSortTypeList(sortTypeList, orderTypeList);
        return Sorted(FilterSetting(cards, filter));
    }

    /// <summary>By rarity, with all copies of a card together: the place of its best copy is the place of them all.</summary>
    private static List<CardParam> raritySortFilter(List<CardParam> cards, OrderType orderType, FilterDataBase filter)
    {
        SetDescending(SortType.Rarity, SortType.CardId, SortType.CardLevel);
        var copies = Sorted(FilterSetting(cards, filter)).ToLookup(card => card.cardId);
        SetDescending(SortType.Rarity, SortType.BloomCount, SortType.CardLevel, SortType.CardId);
        var best = Sorted([.. copies.Select(group => group.First())]);
        List<CardParam> sorted = [.. best.SelectMany(card => copies[card.cardId])];
        if (orderType == OrderType.Ascending)
            sorted.Reverse();
        return sorted;

        static void SetDescending(params List<SortType> keys)
        {
            OnInit();
            CreateSortTypeList(keys, keys.ConvertAll(_ => OrderType.Descending));
        }
    }

    private static List<CardParam> Sorted(List<CardParam> cards)
    {
        cards.Sort(CompareCardParam);
        return cards;
    }

    /// <summary>Nothing when the card or its character isn't in the game's tables.</summary>
    private static CardParam? paramSettingBase(int card_id, UCardObject? u_card, CardBoosts boosts, bool isBoostParam) =>
        SysMaster.GetCardObject(card_id) is { } m_card && SysMaster.GetCharaObject(m_card) is { } m_chara
            ? new CardParam(m_card, m_chara, u_card, boosts, isBoostParam)
            : null;

    private static OrderType Opposite(OrderType order) =>
        order == OrderType.Ascending ? OrderType.Descending : OrderType.Ascending;

    private static long ValueOf(CardParam card, SortType key) => key switch
    {
        SortType.CharaId => card.charaId,
        SortType.CardId => card.cardId,
        SortType.Rarity => card.rarity,
        SortType.CardIntimacy => card.intimacy,
        SortType.CardLevel => card.cardLevel,
        SortType.GetDate => card.getDate,
        SortType.BloomCount => card.bloomCount,
        SortType.SpecialTrainingLevel => card.specialTrainingLevel,
        SortType.Comedy => card.comedy,
        SortType.Action => card.action,
        SortType.Serious => card.serious,
        SortType.Total => card.total,
        SortType.TeamType => card.teamType,
        SortType.AttrType => card.attrType,
        SortType.BloomGroup => card.bloomGroup,
        SortType.StarSkillLevel => card.starSkillLevel,
        SortType.BoostBounsPoint => card.boostBounsPoint,
        _ => 0,
    };
}
