namespace K7.Api.Story.Lessonopen;

public static class Request
{
    /// <summary>api/story/lessonopen unlocks a lesson episode with bookmark items.</summary>
    public sealed class Main
    {
        public int program_id;
        public int lesson_id;
        public int lesson_episode_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/lessonopen.</summary>
    public sealed class Main : DeltaBody;
}
