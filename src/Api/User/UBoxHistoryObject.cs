namespace K7.Api.User;

/// <summary>A present already taken.</summary>
public sealed class UBoxHistoryObject
{
    public int type; // Sys.ItemType
    public int num;
    public int? option_id; // as in UBoxObject
    public string? message;
    public string? in_date; // when it was taken
}
