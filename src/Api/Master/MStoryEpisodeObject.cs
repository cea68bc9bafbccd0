namespace K7.Api.Master;

/// <summary>An episode of the main story. The rows stand in reading order: the next row is the next episode.</summary>
public sealed class MStoryEpisodeObject
{
    public int act_id; // key with episode_id
    public int episode_id;
    public int episode_name_id;
    public long story_open_value; // story experience that opens it, from rank 55 on
}
