namespace K7.Api.Friend.Cancel;

public static class Request
{
    /// <summary>api/friend/cancel withdraws the player's own friend requests.</summary>
    public sealed class Main
    {
        public uint[]? target_player_id_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/friend/cancel.</summary>
    public sealed class Main
    {
        public FriendListObject[]? friend_request_list;
        public string? friend_list_date; // unused
        public FriendListObject[]? friend_list;
        public int partial_failure_flag; // 1 when only some were withdrawn
    }
}
