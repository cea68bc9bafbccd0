namespace K7.Api.Friend.Agree;

public static class Request
{
    /// <summary>api/friend/agree accepts friend requests.</summary>
    public sealed class Main
    {
        public uint[]? target_player_id_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/friend/agree.</summary>
    public sealed class Main
    {
        public string? friend_list_date; // read marker
        public FriendListObject[]? friend_list;
        public string? friend_accept_list_date; // read marker
        public FriendListObject[]? friend_accept_list;
        public int partial_failure_flag; // 1 when only some were accepted
        public int partial_full_flag; // 1 when some were refused for a full friend list
    }
}
