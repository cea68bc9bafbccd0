namespace K7.Api.Story.Eventopen;

public static class Request
{
    /// <summary>api/story/eventopen unlocks an event episode with bookmark items.</summary>
    public sealed class Main
    {
        public int event_story_id;
        public int event_story_episode_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/eventopen.</summary>
    public sealed class Main : DeltaBody;
}
