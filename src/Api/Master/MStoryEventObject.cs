namespace K7.Api.Master;

/// <summary>The story of an event.</summary>
public sealed class MStoryEventObject
{
    public int event_story_id; // key; its episodes carry the same id
    public int event_story_name_id;
    public int bookmark_open_flag; // 1: bookmark items open its locked episodes
    public int original_event_id; // the event that first told it
    public int? tab_type; // story list tab, Sys.kEventStoryTabType: Spring 1, Summer 2, Autumn 3, Winter 4, Common 10
    public string? op_date;
}
