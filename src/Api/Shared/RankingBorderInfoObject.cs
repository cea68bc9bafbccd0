namespace K7.Api.Shared;

/// <summary>The event points that reach one reward of an event ranking.</summary>
public sealed class RankingBorderInfoObject
{
    public int event_id; // the event; unused
    public int event_ranking_reward_id; // the ranking reward row; unused
    public long? event_point; // null while the border isn't known
}
