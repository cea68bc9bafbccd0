namespace K7.Api.User;

/// <summary>The player's counter in a decision scout.</summary>
public sealed class UScoutDecisionObject
{
    public int scout_id; // key
    public int decision_count; // draws made so far
}
