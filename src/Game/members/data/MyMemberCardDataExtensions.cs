using FilterData = K7.Game.SortFilterCommon.FilterData;
using Jump = K7.Game.AppSceneMember.Jump;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

/// <summary>
/// Keeps a list of cards in step with what the server did, sorts it, and tells what is greyed out in it. A change has all its
/// cards judged anew, because whether one can bloom depends on the others; their order stays.
/// </summary>
public static class MyMemberCardDataExtensions
{
    private static MemberCardDataManager Manager => MemberCardDataManager.Instance!;

    /// <summary>Judges only the new card.</summary>
    public static void Add(this List<MemberCardData> cards, UCardObject row)
    {
        cards.Add(new MemberCardData().ConvertMemberCardData(row));
        Manager.GrayedOutMain(cards[^1]);
    }

    public static void Add(this List<MemberCardData> cards, IEnumerable<UCardObject> rows)
    {
        cards.AddRange(rows.Select(row => new MemberCardData().ConvertMemberCardData(row)));
        Manager.CheckSumBloomGroupCardList(cards);
    }

    public static void Remove(this List<MemberCardData> cards, long cardNum) => Remove(cards, [cardNum]);

    public static void Remove(this List<MemberCardData> cards, IEnumerable<UCardObject?> rows) =>
        Remove(cards, rows.GetUCardObjExcludeNull().GetCardNoList());

    public static void Remove(this List<MemberCardData> cards, List<long> cardNums)
    {
        cards.RemoveAll(card => cardNums.Contains(card.CardNo));
        Manager.CheckSumBloomGroupCardList(cards);
    }

    /// <summary>The empty entries are taken out of the caller's list.</summary>
    public static void Update(this List<MemberCardData> cards, List<long?> cardNums)
    {
        cardNums.RemoveAll(cardNum => cardNum is null);
        cards.Update(cardNums.OfType<long>());
    }

    /// <summary>Takes over what the player's record says of these cards by now.</summary>
    public static void Update(this List<MemberCardData> cards, IEnumerable<long> cardNums)
    {
        foreach (var cardNum in cardNums)
            cards.Find(card => card.CardNo == cardNum)?.ConvertMemberCardData(cardNum);
        Manager.CheckSumBloomGroupCardList(cards);
    }

    /// <summary>Takes over what has changed about the card.</summary>
    public static void Update(this List<MemberCardData> cards, UCardObject row)
    {
        cards.GetCardData(row)?.ConvertMemberCardData(row);
        Manager.CheckSumBloomGroupCardList(cards);
    }

    public static MemberCardData? GetCardData(this List<MemberCardData> cards, UCardObject row) =>
        cards.Find(card => card.CardNo == row.card_no);

    public static List<long> GetCardNoList(this List<MemberCardData> cards) => cards.ConvertAll(card => card.CardNo);

    public static List<long> GetCardNoList(this List<UCardObject> rows) => rows.ConvertAll(row => row.card_no);

    public static List<UCardObject> GetUCardObjList(this List<MemberCardData> cards) => cards.ConvertAll(card => card.uCardObj);

    public static List<UCardObject> GetUCardObjExcludeNull(this IEnumerable<UCardObject?> rows) =>
        [.. rows.OfType<UCardObject>()];

    /// <summary>
    /// New records of the cards that pass, in order. What is greyed out, ask the whole list: these don't know of the others.
    /// </summary>
    public static List<MemberCardData> Sort(
        this List<MemberCardData> cards, OrderType orderType, SortType sortType, FilterData filter) =>
        Records(CardSortFilterManager.SortFilter(
            cards.GetUCardObjList(), orderType, sortType, filter, MemberManager.Instance!.MEventBoostObjList, false));

    /// <inheritdoc cref="Sort(List{MemberCardData}, OrderType, SortType, FilterData)"/>
    public static List<MemberCardData> Sort(
        this List<MemberCardData> cards, List<OrderType> orderTypeList, List<SortType> sortTypeList, FilterData filter,
        List<MEventBoostCardObject>? boostObjList) =>
        Records(
            CardSortFilterManager.SortFilter(cards.GetUCardObjList(), orderTypeList, sortTypeList, filter, boostObjList, false));

    /// <summary>The cards that the screen at hand has no use for.</summary>
    public static List<UCardObject> GetGrayedOutList(this List<MemberCardData> cards)
    {
        var scene = AppSceneMember.Instance!;
        return cards.FindAll(card => card.grayedOutData is var cannot && scene.CurrentJumpType switch
        {
            Jump.LevelUp => cannot.levelUpPertner,
            Jump.ParamUp => cannot.paramUp,
            Jump.Evolution => cannot.evolutionPertner,
            Jump.List => scene.listType == AppSceneMember.ListType.LevelUp ? cannot.levelUpBase : cannot.evolutionBase,
            Jump.TabList => scene.CurrentTabListType == AppSceneMember.TabListType.Storage && cannot.listStorage,
            Jump.Sale => cannot.sale,
            Jump.EvolutionUltimate => cannot.evolutionUltimateBase,
            _ => false,
        }).GetUCardObjList();
    }

    /// <summary>The same rows with the greyed-out ones at the end; both parts keep their order.</summary>
    public static List<UCardObject> GrayedOutLast(this List<UCardObject> rows, List<UCardObject> grayedOut)
    {
        var last = grayedOut.GetCardNoList().ToHashSet();
        return [.. rows.OrderBy(row => last.Contains(row.card_no))];
    }

    private static List<MemberCardData> Records(List<UCardObject> rows)
    {
        var cards = new List<MemberCardData>(rows.Count);
        cards.Add(rows);
        return cards;
    }
}
