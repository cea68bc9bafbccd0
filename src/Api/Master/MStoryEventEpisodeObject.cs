namespace K7.Api.Master;

/// <summary>An episode of an event's story.</summary>
public sealed class MStoryEventEpisodeObject
{
    public int event_story_id; // key with event_story_episode_id
    public int event_story_episode_id;
    public int event_story_episode_name_id; // text (D_StoryEvent)
    public int story_open_event_point; // event points that open it
    public int bookmark_item_id; // item that opens it without the points
    public int bookmark_consume_num; // how many
}
