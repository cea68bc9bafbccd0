namespace K7.Api.Story.Lessonopen.Request
{
    /// <summary>api/story/lessonopen unlocks a lesson episode with bookmark items.</summary>
    public sealed class Main
    {
        public int program_id;
        public int lesson_id;
        public int lesson_episode_id;
    }
}

namespace K7.Api.Story.Lessonopen.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/lessonopen.</summary>
    public sealed class Main : DeltaBody;
}
