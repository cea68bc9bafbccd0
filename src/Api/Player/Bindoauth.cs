namespace K7.Api.Player.Bindoauth;

public static class Request
{
    /// <summary>api/player/bindoauth binds a sign-in account to the player as a backup.</summary>
    public sealed class Main
    {
        public string? oauth_id; // the account's id with the service
        public string? oauth_type; // "google", "facebook" or "apple"
        public string? name; // name the service shows
        public string? email;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/player/bindoauth.</summary>
    public sealed class Main
    {
        public int bind_flag;
    }
}
