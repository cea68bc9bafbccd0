namespace K7.Api.User;

/// <summary>An event-story episode open to the player.</summary>
public sealed class UStoryEventEpisodeObject
{
    public int event_story_id; // key with event_story_episode_id
    public int event_story_episode_id;
    public int read_flag; // 1 once read
}
