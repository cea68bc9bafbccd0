namespace K7.Api.User;

/// <summary>The track points the player holds in an anniversary event.</summary>
public sealed class UTrackPointObject
{
    public int event_id; // key
    public long track_point; // points still to give
}
