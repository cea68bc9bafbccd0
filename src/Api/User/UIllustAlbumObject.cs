namespace K7.Api.User;

/// <summary>An illustration unlocked in the illustration album.</summary>
public sealed class UIllustAlbumObject
{
    public int illust_album_id; // key
    public int new_flag; // 1 while the illustration is new
}
