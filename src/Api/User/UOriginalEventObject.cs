namespace K7.Api.User;

/// <summary>The player's part in the first run of an event that is revived.</summary>
public sealed class UOriginalEventObject
{
    public int original_event_id; // key
    public int join_flag; // 1 when the player took part
}
