namespace K7.Api.Player.Update;

public static class Request
{
    /// <summary>api/player/update changes one item of the profile.</summary>
    public sealed class Main
    {
        public string? player_name; // up to 15 characters; null leaves it, as with the others
        public string? heroine_name; // up to 10 characters
        public string? self_introduction; // up to 60 characters in one line
        public string? birthday; // year-month-day without leading zeros, such as 2001-4-7
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/player/update.</summary>
    public sealed class Main
    {
        public User.UserObject? user;
    }

    public static class User
    {
        /// <summary>The profile as the server holds it. Members that are set replace those of the player record.</summary>
        public sealed class UserObject
        {
            public string? player_name;
            public string? heroine_name;
            public string? birthday;
            public string? self_introduction;
        }
    }
}
