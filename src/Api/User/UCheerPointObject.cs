namespace K7.Api.User;

/// <summary>The cheer points the player holds in a vote event.</summary>
public sealed class UCheerPointObject
{
    public int event_id; // key
    public long cheer_point; // points still to give
}
