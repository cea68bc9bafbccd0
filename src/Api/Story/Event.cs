namespace K7.Api.Story.Event;

public static class Request
{
    /// <summary>api/story/event records an event episode as read.</summary>
    public sealed class Main
    {
        public int event_story_id;
        public int event_story_episode_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/event.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? story_first_read; // rewards for the first reading, or null
        public UIllustAlbumObject[]? u_illust_album; // the whole album, or null
    }
}
