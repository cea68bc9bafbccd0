namespace K7.Api.Master;

/// <summary>A reward that comes round again after the highest one for event points.</summary>
public sealed class MEventPointLoopRewardObject
{
    public int event_id;
    public int spot_id; // Sys.OutingSpot, in outing events
    public int event_point_loop_reward_id; // orders the rewards of an event
    public ItemEventInfoRootObject? reward;
}
