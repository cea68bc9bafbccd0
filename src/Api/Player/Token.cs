namespace K7.Api.Player.Token;

public static class Request
{
    /// <summary>api/player/token reports the device's push-messaging token.</summary>
    public sealed class Main
    {
        public string? token;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/player/token.</summary>
    public sealed class Main
    {
        public string? job; // unused
    }
}
