namespace K7.Api.Master;

/// <summary>A reward for event points.</summary>
public class MEventPointRewardObject
{
    public int event_id;
    public int spot_id; // Sys.OutingSpot, in outing events
    public int event_point_reward_id; // orders the rewards of an event
    public int min_event_point; // event points that earn it
    public ItemEventInfoRootObject? reward;
}
