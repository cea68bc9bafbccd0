using static K7.Game.UnitRanking;
using FilterType = K7.Game.SortFilterCommon.FilterType;
using SelectSeason = K7.Game.MemberUnitLesson.SelectSeason;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

/// <summary>
/// The best unit for lessons: those of the team that was asked for before all others; among them an event's favourites if they
/// are wanted, then those with whom the bond can still grow, the closest first.
/// </summary>
public static class LessonRecommended
{
    /// <summary>Five card numbers, the lead's first; -1 for those that are missing.</summary>
    public static List<long> UnitRecommendedClassSort(MemberUnitLesson.SelectBoost selectBoost_, SelectSeason selectSeason_)
    {
        var isBoost = selectBoost_ == MemberUnitLesson.SelectBoost.BoostMember;
        var season = selectSeason_ - SelectSeason.Spring;
        return Unit(selectSeason_ is SelectSeason.All or SelectSeason.None
            ? RankingOf(FilterType.None, isBoost)
            : [.. RankingOf(FilterType.Spring + season, isBoost), .. RankingOf(FilterType.NonSpring + season, isBoost)]);
    }

    private static List<long> RankingOf(FilterType team, bool isBoost)
    {
        List<SortType> keys = [SortType.CardIntimacy, SortType.Rarity, SortType.Total, SortType.TeamType];
        return
        [
            .. isBoost ? getBoostCardList(team) : [],
            .. Rank(keys, [FilterType.NonIntimacyMax, FilterType.NonOthers, team]),
            .. Rank(keys, [FilterType.IntimacyMax, FilterType.NonOthers, team]),
        ];
    }

    /// <summary>The event's favourites by what they bring; of equal ones those first with whom the bond can still grow.</summary>
    private static IEnumerable<long> getBoostCardList(FilterType team)
    {
        var boosts = SysMaster.GetUnitTypeBoostObjList(Sys.UnitType.Lesson, [.. SysMaster.Instance.m_event_boost_card ?? []]);
        return from cardNum in Ranked(SortFilterCommon.FilterTypeIntimacy.Unachieved)
                   .Concat(Ranked(SortFilterCommon.FilterTypeIntimacy.Max))
               let boost = boosts.Find(row => row.card_id == KindOf(cardNum).card_id)
               where boost is not null
               orderby boost.bonus_event_point descending
               select cardNum;

        List<long> Ranked(SortFilterCommon.FilterTypeIntimacy intimacy) => Rank(
            [SortType.BoostBounsPoint, SortType.CardIntimacy, SortType.Rarity, SortType.CardLevel, SortType.GetDate],
            [FilterType.NonOthers, team, FilterType.BestSeason], boosts, intimacy: intimacy);
    }
}
