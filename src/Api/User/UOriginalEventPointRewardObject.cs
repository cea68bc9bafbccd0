namespace K7.Api.User;

/// <summary>A point reward received in the first run.</summary>
public sealed class UOriginalEventPointRewardObject
{
    public int original_event_id;
    public int spot_id; // unused
    public int event_point_reward_id; // the reward already received
    public int string_show_type; // which label the reward list puts to it
}
