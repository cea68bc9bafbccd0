namespace K7.Api.Player.Downoauth;

public static class Request
{
    /// <summary>api/player/downoauth unbinds a sign-in account.</summary>
    public sealed class Main
    {
        public string? oauth_type; // "google", "facebook" or "apple"
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/player/downoauth.</summary>
    public sealed class Main
    {
        public int unbind_flag;
    }
}
