namespace K7.Api.Master;

/// <summary>A track of the jukebox.</summary>
public sealed class MMusicObject
{
    public int music_id; // key; also the jacket picture number
    public int music_name_id; // text (D_Music)
    public int music_summary_id; // text (D_MusicSummary)
    public int music_detail_id;
    public int music_type; // kind used by the jukebox filter (MenuJukeboxMain.FilterType): Vocal 1, Bgm 2
    public int music_seconds; // length
}
