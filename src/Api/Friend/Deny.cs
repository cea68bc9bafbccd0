namespace K7.Api.Friend.Deny;

public static class Request
{
    /// <summary>api/friend/deny refuses friend requests.</summary>
    public sealed class Main
    {
        public uint[]? target_player_id_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/friend/deny.</summary>
    public sealed class Main
    {
        public string? friend_accept_list_date; // read marker
        public FriendListObject[]? friend_accept_list;
    }
}
