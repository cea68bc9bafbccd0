namespace K7.Api.User;

/// <summary>One spot of an outing event.</summary>
public sealed class UEventOutingSpotObject
{
    public int event_id; // key with spot_id
    public int spot_id; // Sys.OutingSpot
    public long event_point; // points gathered at the spot
    public int open_flag;
    public int clear_flag;
}
