namespace K7.Api.Story.Backstage.Request
{
    /// <summary>api/story/backstage records a backstage episode as read.</summary>
    public sealed class Main
    {
        public int backstage_id;
        public int backstage_episode_id;
    }
}

namespace K7.Api.Story.Backstage.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/backstage.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? story_first_read; // rewards for the first reading, or null
    }
}
