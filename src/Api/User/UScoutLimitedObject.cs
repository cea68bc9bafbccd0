namespace K7.Api.User;

/// <summary>A limited draw of a scout that the player has used up for its period.</summary>
public sealed class UScoutLimitedObject
{
    public int scout_id;
    public int limited_period_type; // which limited draw is used up for its period
    public string? scout_date; // unused
    public int? option_id; // for type 5: the card already taken
}
