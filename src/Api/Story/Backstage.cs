namespace K7.Api.Story.Backstage;

public static class Request
{
    /// <summary>api/story/backstage records a backstage episode as read.</summary>
    public sealed class Main
    {
        public int backstage_id;
        public int backstage_episode_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/backstage.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? story_first_read; // rewards for the first reading, or null
    }
}
