using FilterType = K7.Game.SortFilterCommon.FilterType;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

/// <summary>What both recommendations of units do: rank the player's cards, and take the first five.</summary>
internal static class UnitRanking
{
    private const int Places = 5;

    /// <summary>The cards that pass all tests, by these keys: the highest first, but by the last key the lowest.</summary>
    public static List<long> Rank(
        List<SortType> keys, List<FilterType> tests, List<MEventBoostCardObject>? boosts = null, bool isBoostParam = false,
        SortFilterCommon.FilterTypeIntimacy intimacy = SortFilterCommon.FilterTypeIntimacy.All) =>
        CardSortFilterManager.SortFilter(
            [.. Enumerable.Repeat(OrderType.Descending, keys.Count - 1), OrderType.Ascending], keys, Filter(tests, intimacy),
            boosts, isBoostParam);

    public static SortFilterCommon.FilterData Filter(
        List<FilterType> tests, SortFilterCommon.FilterTypeIntimacy intimacy = SortFilterCommon.FilterTypeIntimacy.All)
    {
        var filter = new SortFilterCommon.FilterData { filterTypeIntimacy = intimacy };
        filter.commonFilterData.filterTypeList = tests;
        return filter;
    }

    /// <summary>The first five, each once; -1 for those that are missing.</summary>
    public static List<long> Unit(IEnumerable<long> ranking) =>
        [.. ranking.Distinct().Concat(Enumerable.Repeat(UICard.NoNumber, Places)).Take(Places)];

    public static MCardObject KindOf(long cardNum) => SysMaster.GetCardObject(SysUser.GetCardObject(cardNum)!.card_id)!;
}
