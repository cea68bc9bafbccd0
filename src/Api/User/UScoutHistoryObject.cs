namespace K7.Api.User;

/// <summary>One draw in the scout history.</summary>
public sealed class UScoutHistoryObject
{
    public long log_no; // unused
    public int scout_id; // unused
    public int scout_name_id;
    public int card_id;
    public string? in_date; // when it was drawn
}
