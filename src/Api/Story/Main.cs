namespace K7.Api.Story.Main.Request
{
    /// <summary>api/story/main records a main-story episode as read.</summary>
    public sealed class Main
    {
        public int act_id;
        public int episode_id;
    }
}

namespace K7.Api.Story.Main.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/story/main.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? story_first_read; // rewards for the first reading, or null
        public UIllustAlbumObject[]? u_illust_album; // the whole album, or null
        public User.UserObject? user;
    }
}

namespace K7.Api.Story.Main.Response.User
{
    /// <summary>How far the player has come in the main story.</summary>
    public sealed class UserObject
    {
        public int? clear_section_id; // part of the story finished last; null leaves it
    }
}
