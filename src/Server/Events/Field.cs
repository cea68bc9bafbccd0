namespace K7.Server.Events;

/// <summary>
/// The rivals in one run of an event. Their points follow from the time alone: they only grow, keep their order, and stand still
/// at the end. Pages, borders and the final reward all ask this one field.
/// </summary>
/// <param name="at">When they are counted, unless that is now.</param>
internal sealed class Field(Call call, MEventObject of, EventRun run, DateTime? at = null)
{
    public const int Rivals = 999;

    private readonly double _best = (call.Master.m_event_point_reward ?? []).Where(row => row.event_id == of.event_id)
        .GroupBy(row => row.spot_id).Sum(spot => spot.Max(row => row.min_event_point)) * call.Rules.events.best_rival / 100.0
        * Math.Clamp(((at ?? call.Now) - run.Begin) / (run.End - run.Begin), 0.01, 1);

    /// <summary>The points of the rival at a place among the rivals, from 1. A few are far ahead, and most have little.</summary>
    public long PointsAt(int place) => 1 + (long)(_best * Math.Pow(place, -0.15) * Math.Pow(1 - (place - 1.0) / Rivals, 2));

    /// <summary>The place of a player with so many points, who is ahead of equals.</summary>
    public int PlaceOf(long points) => 1 + Enumerable.Range(1, Rivals).Count(place => PointsAt(place) > points);

    public RankingBorderInfoObject[] Borders() =>
    [
        .. Bands.Select(band => new RankingBorderInfoObject
        {
            event_id = of.event_id,
            event_ranking_reward_id = band.event_ranking_reward_id,
            event_point = Border(band),
        }),
    ];

    public ItemEventInfoRootObject? RewardFor(long points) => Bands.FirstOrDefault(band => points >= Border(band))?.reward;

    private IEnumerable<MEventRankingRewardObject> Bands =>
        (call.Master.m_event_ranking_reward ?? []).Where(band => band.event_id == of.event_id);

    // The points that take the band's last place from the rival who holds it.
    private long Border(MEventRankingRewardObject band) =>
        (int)Math.Round(band.max_event_ranking * (Rivals + 1) / 100) is <= Rivals and var place
            ? PointsAt(Math.Max(1, place)) : 1;
}
