namespace K7.Rules;

/// <summary>
/// The rewards for an event's points, or for one spot's: its own rows, and above them a round that comes again.
/// </summary>
/// <param name="rewards">Ascending by their points.</param>
/// <param name="round">In its order. Only the first good of each row counts, and a row without one doesn't.</param>
/// <param name="interval">The points from one reward of the round to the next.</param>
public sealed class RewardLadder(
    IReadOnlyList<MEventPointRewardObject> rewards, IEnumerable<MEventPointLoopRewardObject> round, int? interval)
{
    private const int MostPoints = 999_999_998;

    private readonly ItemEventInfoObject[] _round = [.. round.SelectMany(row => row.reward?.item_event_info?.Take(1) ?? [])];

    /// <summary>The points of the last reward that doesn't come again.</summary>
    public int Top => rewards.Count == 0 ? 0 : rewards[^1].min_event_point;

    /// <summary>The rewards that are passed on the way from some points to others.</summary>
    public IEnumerable<MEventPointRewardObject> Between(long before, long after)
    {
        foreach (var row in rewards)
            if (before < row.min_event_point && row.min_event_point <= after)
                yield return row;
        if (interval is not > 0 || _round.Length == 0 || rewards is not [.., var last])
            yield break;
        var first = Math.Max(0, before - Top) / interval.Value + 1;
        for (var step = first; Top + step * interval <= Math.Min(after, MostPoints); step++)
            yield return new MEventPointRewardObject
            {
                event_id = last.event_id,
                spot_id = last.spot_id,
                event_point_reward_id = last.event_point_reward_id + (int)step,
                min_event_point = (int)(Top + step * interval.Value),
                reward = new() { item_event_info = [_round[(step - 1) % _round.Length]] },
            };
    }
}
