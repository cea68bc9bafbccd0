namespace K7.Game;

/// <summary>
/// Sorts and filters the player's own cards, and gives them back the way they came: by number or as records. Keeps nothing;
/// how a list is sorted, its screen knows.
/// </summary>
public abstract class CardSortFilterManager : SortFilterCommon
{
    /// <param name="boostObjList">What an event does for cards.</param>
    /// <param name="isBoostParam">Whether cards count with the values that they have in the event.</param>
    /// <param name="cardNoList">Nothing for all cards of the player.</param>
    public static List<long> SortFilter(
        OrderType orderType, SortType sortType, FilterDataBase filter, List<MEventBoostCardObject>? boostObjList,
        bool isBoostParam, List<long>? cardNoList = null) =>
        sortFilter(Cards(cardNoList, boostObjList, isBoostParam), sortType, orderType, filter).ConvertAll(card => card.cardNo);

    /// <inheritdoc cref="SortFilter(OrderType, SortType, FilterDataBase, List{MEventBoostCardObject}?, bool, List{long}?)"/>
    /// <param name="orderTypeList">The directions of the keys, one for each.</param>
    /// <param name="sortTypeList">The first key by which two cards differ decides.</param>
    public static List<long> SortFilter(
        List<OrderType> orderTypeList, List<SortType> sortTypeList, FilterDataBase filter,
        List<MEventBoostCardObject>? boostObjList, bool isBoostParam, List<long>? cardNoList = null) =>
        sortFilter(Cards(cardNoList, boostObjList, isBoostParam), sortTypeList, orderTypeList, filter)
            .ConvertAll(card => card.cardNo);

    /// <inheritdoc cref="SortFilter(OrderType, SortType, FilterDataBase, List{MEventBoostCardObject}?, bool, List{long}?)"/>
    public static List<UCardObject> SortFilter(
        List<UCardObject> cards, OrderType orderType, SortType sortType, FilterDataBase filter,
        List<MEventBoostCardObject>? boostObjList, bool isBoostParam) =>
        sortFilter(ParamSetting(cards, boostObjList, isBoostParam), sortType, orderType, filter)
            .ConvertAll(card => card.uCardObject!);

    /// <inheritdoc
    /// cref="SortFilter(List{OrderType}, List{SortType}, FilterDataBase, List{MEventBoostCardObject}?, bool, List{long}?)"/>
    public static List<UCardObject> SortFilter(
        List<UCardObject> cards, List<OrderType> orderTypeList, List<SortType> sortTypeList, FilterDataBase filter,
        List<MEventBoostCardObject>? boostObjList, bool isBoostParam) =>
        sortFilter(ParamSetting(cards, boostObjList, isBoostParam), sortTypeList, orderTypeList, filter)
            .ConvertAll(card => card.uCardObject!);

    private static List<CardParam> Cards(List<long>? cardNoList, List<MEventBoostCardObject>? boostObjList, bool isBoostParam) =>
        cardNoList is null
            ? ParamSetting(SysUser.Instance.u_card ?? [], boostObjList, isBoostParam)
            : ParamSetting(cardNoList, boostObjList, isBoostParam);
}
