namespace K7.Api.Master;

/// <summary>The reward for a band of the event ranking.</summary>
public sealed class MEventRankingRewardObject
{
    public int event_id;
    public int event_ranking_reward_id; // orders the bands of an event
    public float max_event_ranking; // upper end of the band in percent; it begins 0.1 above the band before
    public ItemEventInfoRootObject? reward;
}
