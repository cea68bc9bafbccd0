namespace K7.Api.Lesson.Advend;

public static class Request
{
    /// <summary>api/lesson/advend tells that a story episode which opened during a lesson was played to its end.</summary>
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

    /// <summary>The answer to api/lesson/advend.</summary>
    public sealed class Main : DeltaBody;
}
