namespace K7.Api.Friend.Acceptlistread;

public static class Request
{
    /// <summary>api/friend/acceptlistread marks the received friend requests as seen.</summary>
    public sealed class Main
    {
        public string? friend_accept_list_date; // read marker last received, or null
    }
}

public static class Response
{
    /// <summary>The answer to api/friend/acceptlistread.</summary>
    public sealed class Root : Reply;
}
