namespace K7.Api.User;

/// <summary>A main-story episode open to the player.</summary>
public sealed class UStoryEpisodeObject
{
    public int act_id; // key with episode_id
    public int episode_id;
    public int read_flag; // 1 once read
}
