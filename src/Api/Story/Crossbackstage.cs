namespace K7.Api.Story.Crossbackstage;

public static class Request
{
    /// <summary>api/story/crossbackstage records a cross backstage story as read.</summary>
    public sealed class Main
    {
        public int cross_backstage_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/crossbackstage.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? story_first_read; // rewards for the first reading, or null
    }
}
