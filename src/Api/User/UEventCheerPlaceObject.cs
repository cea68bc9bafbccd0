namespace K7.Api.User;

/// <summary>The player's cheers for one character in a vote event.</summary>
public sealed class UEventCheerPlaceObject
{
    public int event_id; // key with chara_id
    public int chara_id;
    public long cheer_point; // points given to the character
    public string? up_date; // when the player last cheered for the character
}
