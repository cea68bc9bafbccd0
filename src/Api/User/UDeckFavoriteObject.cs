namespace K7.Api.User;

/// <summary>The favourite deck.</summary>
public sealed class UDeckFavoriteObject
{
    public int deck_no; // only deck 1 is used
    public string? deck_name;
    public long card_no_1; // the leader; below 1 when empty
    public long? card_no_2; // null for an empty slot
    public long? card_no_3;
    public long? card_no_4;
    public long? card_no_5;
    public long? card_no_6;
}
