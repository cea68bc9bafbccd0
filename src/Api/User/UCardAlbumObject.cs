namespace K7.Api.User;

/// <summary>One entry of the card album.</summary>
public sealed class UCardAlbumObject
{
    public int card_id; // key
    public int get_type; // Sys.AlbumType: 1 owned once, 2 only seen
    public int new_flag; // 1 while the album entry is new (not yet viewed)
    public int ultimate; // stage of the ultimate evolution, 0 for none
}
