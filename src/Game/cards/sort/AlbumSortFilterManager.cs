namespace K7.Game;

/// <summary>
/// Sorts and filters kinds of cards for the album. It can make the album's list itself, in which the blooms of a card have one
/// place together.
/// </summary>
public abstract class AlbumSortFilterManager : SortFilterCommon
{
    private static readonly Dictionary<SortType, (SortType Key, OrderType Order)[]> MenuChains = new()
    {
        [SortType.TeamType] =
        [
            (SortType.TeamType, OrderType.Ascending), (SortType.CharaId, OrderType.Ascending),
            (SortType.Rarity, OrderType.Descending), (SortType.BloomGroup, OrderType.Ascending),
            (SortType.CardId, OrderType.Ascending),
        ],
        [SortType.Rarity] =
        [
            (SortType.Rarity, OrderType.Ascending), (SortType.CharaId, OrderType.Ascending),
            (SortType.BloomGroup, OrderType.Ascending), (SortType.CardId, OrderType.Ascending),
        ],
        [SortType.AttrType] =
        [
            (SortType.AttrType, OrderType.Ascending), (SortType.CharaId, OrderType.Ascending),
            (SortType.Rarity, OrderType.Descending), (SortType.BloomGroup, OrderType.Ascending),
            (SortType.CardId, OrderType.Ascending),
        ],
    };

    /// <summary>Which cards the album shows.</summary>
    public enum GetCardData
    {
        /// <summary>Those that the player has had.</summary>
        User,

        /// <summary>All that there are.</summary>
        Master,
    }

    public enum PossessionOnlyType
    {
        ON,
        OFF,
    }

    /// <param name="boostObjList">What an event does for cards.</param>
    /// <param name="isBoostParam">Whether cards count with the values that they have in the event.</param>
    /// <param name="cardIdList">Nothing for the player's album.</param>
    public static List<int> SortFilter(
        OrderType orderType, SortType sortType, FilterDataBase filter, List<MEventBoostCardObject>? boostObjList,
        bool isBoostParam, List<int>? cardIdList = null) =>
        sortFilter(Cards(cardIdList, GetCardData.User, boostObjList, isBoostParam), sortType, orderType, filter)
            .ConvertAll(card => card.cardId);

    /// <inheritdoc cref="SortFilter(OrderType, SortType, FilterDataBase, List{MEventBoostCardObject}?, bool, List{int}?)"/>
    /// <param name="orderTypeList">The directions of the keys, one for each.</param>
    /// <param name="sortTypeList">The first key by which two cards differ decides.</param>
    public static List<int> SortFilter(
        List<OrderType> orderTypeList, List<SortType> sortTypeList, FilterDataBase filter,
        List<MEventBoostCardObject>? boostObjList, bool isBoostParam, List<int>? cardIdList = null) =>
        sortFilter(Cards(cardIdList, GetCardData.User, boostObjList, isBoostParam), sortTypeList, orderTypeList, filter)
            .ConvertAll(card => card.cardId);

    /// <summary>All cards in the order of the album's menu.</summary>
    /// <param name="sortType">Team, rarity or attribute.</param>
    /// <param name="cardIdList">Nothing for a list made by <paramref name="getCardData"/>.</param>
    public static List<int> MemberAlbumSortFilter(
        SortType sortType, GetCardData getCardData, List<int>? cardIdList = null,
        List<MEventBoostCardObject>? boostObjList = null, bool isBoostParam = false)
    {
        var chain =
            MenuChains.GetValueOrDefault(sortType, [(sortType, OrderType.Ascending), (SortType.CardId, OrderType.Ascending)]);
        return sortFilter(
            Cards(cardIdList, getCardData, boostObjList, isBoostParam),
            [.. chain.Select(link => link.Key)],
            [.. chain.Select(link => link.Order)],
            new AlbumFilterData()).ConvertAll(card => card.cardId);
    }

    /// <summary>What the album's button says.</summary>
    public static string SortFilterLabel(SortType sortType) => sortType switch
    {
        SortType.Rarity => SysString.GetCommon(FixedStringAppStringCmn.ID.Rarity),
        SortType.TeamType => SysString.GetCommon(FixedStringAppStringCmn.ID.Class),
        SortType.AttrType => SysString.GetCommon(FixedStringAppStringCmn.ID.Attribute),
        _ => "",
    };

    private static List<CardParam> Cards(
        List<int>? cardIdList, GetCardData getCardData, List<MEventBoostCardObject>? boostObjList, bool isBoostParam) =>
        ParamSetting(cardIdList ?? createCardIdList(getCardData), boostObjList, isBoostParam);

    /// <summary>
    /// The cards of the album. Of a card's first and full bloom it shows the full one if the player has had it, but never a
    /// guest's in place of the player's own.
    /// </summary>
    private static List<int> createCardIdList(GetCardData getCardData)
    {
        var album = (SysUser.Instance.u_card_album ?? []).Select(entry => entry.card_id).Select(SysMaster.GetCardObject)
            .OfType<MCardObject>().ToList();
        var cards = getCardData == GetCardData.User ? album : [.. SysMaster.Instance.m_card ?? []];
        var bloomed = cards.FindAll(card => card.bloom == 1);
        foreach (var full in album.FindAll(card => card.bloom == Sys.BloomCountMax))
            PutInPlace(full, bloomed, getCardData);

        var shown = cards.FindAll(card => card.bloom == 0);
        shown.AddRange(bloomed);
        // A bloom that the album leaves out is known by its full one there.
        var substitutes = getCardData == GetCardData.Master
            ? shown.FindAll(card => card is { album_flag: not 1, bloom: 1 }).ConvertAll(FullBloomOf).OfType<MCardObject>()
            : [];
        return [.. shown.Where(card => card.album_flag == 1).Concat(substitutes).Select(card => card.card_id)];
    }

    private static void PutInPlace(MCardObject full, List<MCardObject> bloomed, GetCardData getCardData)
    {
        var isOwn = TypeOf(full) == (int)Sys.AlbumType.OwnCard;
        var place = bloomed.FindIndex(card => card.bloom_group_id == full.bloom_group_id);
        if (place < 0)
        {
            if (isOwn || getCardData == GetCardData.User)
                bloomed.Add(full);
        }
        else if (isOwn || TypeOf(bloomed[place]) != (int)Sys.AlbumType.OwnCard)
        {
            bloomed[place] = full;
        }
    }

    private static MCardObject? FullBloomOf(MCardObject card) => Array.Find(
        SysMaster.Instance.m_card ?? [],
        other => other.bloom_group_id == card.bloom_group_id && other is { bloom: Sys.BloomCountMax, album_flag: 1 });

    private static int TypeOf(MCardObject card) => SysUser.GetCardAlbumObject(card.card_id)?.get_type ?? 0;
}
