namespace K7.Api.User;

/// <summary>The player's points in one event.</summary>
public sealed class UEventObject
{
    public int event_id; // key
    public long event_point; // all points ever gained in the event
    public long? remaining_event_point; // points still to spend
    public int add_performance_level_flag; // 1 when the event's performances gain the added levels of their master row
}
