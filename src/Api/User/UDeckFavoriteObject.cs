namespace K7.Api.User;

/// <summary>The favourite deck.</summary>
public sealed class UDeckFavoriteObject
{
    public int deck_no; // only deck 1 is used
    public string? deck_name;
    public long card_no_1; // the leader; below 1 when empty
    public long? card_no_2; // null for an empty slot
    public long? card_no_3; // slot 3, as card_no_2
    public long? card_no_4; // slot 4, as card_no_2
    public long? card_no_5; // slot 5, as card_no_2
    public long? card_no_6; // slot 6, as card_no_2
}
