namespace K7.Api.Title.Equipment;

public static class Request
{
    /// <summary>api/title/equipment sets the player's two titles.</summary>
    public sealed class Main
    {
        public int title_id;
        public int? title_id2; // null for none
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/title/equipment.</summary>
    public sealed class Main
    {
        public User.UserObject? user;
    }

    public static class User
    {
        /// <summary>The titles now worn. They replace those of the player record, null included.</summary>
        public sealed class UserObject
        {
            public int title_id;
            public int? title_id2;
        }
    }
}
