namespace K7.Api.Story.Campbackstage.Request
{
    /// <summary>api/story/campbackstage records a camp backstage story as read.</summary>
    public sealed class Main
    {
        public int camp_backstage_id;
    }
}

namespace K7.Api.Story.Campbackstage.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/campbackstage.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? story_first_read; // rewards for the first reading, or null
    }
}
