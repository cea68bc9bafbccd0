namespace K7.Api.User;

/// <summary>A lesson episode opened.</summary>
public sealed class UStoryProgramLessonEpisodeObject
{
    public int program_id;
    public int lesson_id;
    public int lesson_episode_id;
}
