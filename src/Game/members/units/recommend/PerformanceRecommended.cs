using static K7.Game.UnitRanking;
using FilterType = K7.Game.SortFilterCommon.FilterType;
using SelectAttribute = K7.Game.MemberRecommendDigest.SelectAttribute;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

/// <summary>
/// The best unit for acts, by one kind of acting or by all; if they are wanted, an event's favourites come first.
/// </summary>
public static class PerformanceRecommended
{
    private const int SetSize = 3;

    /// <summary>Five card numbers, the lead's first; -1 for those that are missing.</summary>
    /// <param name="unitType_">The attribute that the lead must have, if any.</param>
    public static List<long> Recommended(
        MemberRecommendDigest.SelectParam selectParam_, SelectAttribute selectAttribute_, SelectAttribute unitType_)
    {
        var acting = selectAttribute_ switch
        {
            SelectAttribute.Comedy => SortType.Comedy,
            SelectAttribute.Action => SortType.Action,
            SelectAttribute.Serious => SortType.Serious,
            _ => SortType.Total,
        };
        List<SortType> keys = [acting, SortType.Rarity, SortType.CardLevel, SortType.TeamType];
        var ranking =
            selectParam_ == MemberRecommendDigest.SelectParam.Boost ? BoostRanking(keys) : Rank(keys, [FilterType.NonOthers]);
        var lead =
            ranking.Where(cardNum => unitType_ != SelectAttribute.All && KindOf(cardNum).attr_type == (int)unitType_).Take(1);
        return Unit(lead.Concat(ranking));
    }

    /// <summary>The strongest cards of the event's set, of up to three different groups.</summary>
    public static List<long> getBoostSetBonusCardList(List<MEventBoostCardObject> boostCardObjList_)
    {
        var set = boostCardObjList_.FindAll(row => row.set_flag == 1);
        if (set.Count == 0)
            return [];
        var strongest = CardSortFilterManager.SortFilter(
            SortFilterCommon.OrderType.Descending, SortType.Total, Filter([FilterType.BestSeason, FilterType.NonOthers]), set,
            true);
        return [.. strongest.DistinctBy(cardNum => KindOf(cardNum).bloom_group_id).Take(SetSize)];
    }

    /// <summary>A revival's favourites count in place of all others, and make no set.</summary>
    private static List<long> BoostRanking(List<SortType> keys)
    {
        List<MEventBoostCardObject> all = [.. SysMaster.Instance.m_event_boost_card ?? []];
        var revival = all.FindAll(
            row => (Sys.BoostType)row.boost_type is Sys.BoostType.BestSeasonRevival or Sys.BoostType.PutiSeasonRevival);
        var boosts = SysMaster.GetUnitTypeBoostObjList(Sys.UnitType.Performance, revival.Count > 0 ? revival : all);
        return
        [
            .. revival.Count == 0 && getBoostSetBonusCardList(boosts) is { Count: SetSize } set ? set : [],
            .. Rank(keys, [FilterType.BestSeason, FilterType.NonOthers], boosts, isBoostParam: true),
            .. Rank(keys, [FilterType.NonBestSeason, FilterType.NonOthers], boosts, isBoostParam: true),
        ];
    }
}
