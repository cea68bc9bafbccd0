namespace K7.Api.User;

/// <summary>The theatergoing deck.</summary>
public sealed class UDeckTheaterObject
{
    public int deck_no; // only deck 1 is used
    public string? deck_name;
    public int? card_id_1; // a kind of card from the album, not an owned card; null for an empty place
    public int? card_id_2;
    public int? card_id_3;
    public int? card_id_4;
    public int? card_id_5;
    public int? card_id_6;
}
