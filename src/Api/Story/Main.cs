namespace K7.Api.Story.Main;

public static class Request
{
    /// <summary>api/story/main records a main-story episode as read.</summary>
    public sealed class Main
    {
        public int act_id;
        public int episode_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/main.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? story_first_read; // rewards for the first reading, or null
        public UIllustAlbumObject[]? u_illust_album; // the whole album, or null
        public User.UserObject? user;
    }

    public static class User
    {
        /// <summary>How far the player has come in the main story.</summary>
        public sealed class UserObject
        {
            public int? clear_section_id; // part of the story finished last; null leaves it
        }
    }
}
