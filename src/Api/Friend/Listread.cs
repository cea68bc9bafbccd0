namespace K7.Api.Friend.Listread;

public static class Request
{
    /// <summary>api/friend/listread marks the friend list as seen.</summary>
    public sealed class Main
    {
        public string? friend_list_date; // read marker last received, or null
    }
}

public static class Response
{
    /// <summary>The answer to api/friend/listread.</summary>
    public sealed class Root : Reply;
}
