namespace K7.Api.Master;

/// <summary>An illustration of the album.</summary>
public sealed class MIllustAlbumObject
{
    public int illust_album_id; // key
    public int tab_id; // album tab, AppSceneMenuIllustAlbum.TabId: FirstPart 1, SecondPart 2, ThirdPart 3, OtherPart 10
    public int? act_id; // unused
    public int? episode_id; // unused
    public int illust_title_id; // text (D_StoryIllust)
    public string? file_name; // of its picture
}
