namespace K7.Api.Story.Campbackstage;

public static class Request
{
    /// <summary>api/story/campbackstage records a camp backstage story as read.</summary>
    public sealed class Main
    {
        public int camp_backstage_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/campbackstage.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? story_first_read; // rewards for the first reading, or null
    }
}
