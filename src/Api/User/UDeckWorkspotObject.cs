namespace K7.Api.User;

/// <summary>The pair of cards sent to work.</summary>
public sealed class UDeckWorkspotObject
{
    public int deck_no; // only deck 1 is used
    public string? deck_name;
    public long card_no_1; // 0 for an empty slot
    public long card_no_2; // 0 for an empty slot
}
