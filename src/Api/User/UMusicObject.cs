namespace K7.Api.User;

/// <summary>A piece of music unlocked for the jukebox.</summary>
public sealed class UMusicObject
{
    public int music_id; // key
    public int new_flag; // 1 while the music is new
}
