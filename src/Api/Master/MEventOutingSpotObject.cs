namespace K7.Api.Master;

/// <summary>A spot on the map of an outing event.</summary>
public sealed class MEventOutingSpotObject
{
    public int event_id; // unused
    public int spot_id; // unused
}
