namespace K7.Api.Friend.Search;

public static class Request
{
    /// <summary>api/friend/search finds a player by public id.</summary>
    public sealed class Main
    {
        public uint public_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/friend/search.</summary>
    public sealed class Main
    {
        public FriendListObject[]? guest_list; // exactly one player
    }
}
