namespace K7.Api.User;

/// <summary>A scout kept open for the player.</summary>
public sealed class UScoutExtendObject
{
    public int scout_id; // stays open after the early_ed_date of its master row
}
