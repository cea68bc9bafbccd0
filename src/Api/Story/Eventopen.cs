namespace K7.Api.Story.Eventopen.Request
{
    /// <summary>api/story/eventopen unlocks an event episode with bookmark items.</summary>
    public sealed class Main
    {
        public int event_story_id;
        public int event_story_episode_id;
    }
}

namespace K7.Api.Story.Eventopen.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/eventopen.</summary>
    public sealed class Main : DeltaBody;
}
