namespace K7.Api.User;

/// <summary>A backstage-story episode open to the player.</summary>
public sealed class UStoryBackstageEpisodeObject
{
    public int backstage_id; // key with backstage_episode_id
    public int backstage_episode_id;
    public int read_flag; // 1 once read
}
