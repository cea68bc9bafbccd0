namespace K7.Api.Master;

/// <summary>A story episode that a lesson opens.</summary>
public sealed class MStoryProgramLessonEpisodeObject
{
    public int program_id; // key with lesson_id and lesson_episode_id
    public int lesson_id;
    public int lesson_episode_id;
    public int lesson_episode_name_id;
    public int chara_id;
    public string? op_date;
    public int bookmark_item_id; // item that opens it early
    public int bookmark_consume_num; // how many
}
