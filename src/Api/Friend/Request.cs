namespace K7.Api.Friend.Request;

public static class Request
{
    /// <summary>api/friend/request asks another player to become a friend.</summary>
    public sealed class Main
    {
        public uint target_player_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/friend/request.</summary>
    public sealed class Main : DeltaBody
    {
        public string? friend_list_date; // read marker; set only when the two are friends at once
        public FriendListObject[]? friend_list; // counts when friend_list_date is set
        public FriendListObject[]? friend_request_list; // counts when friend_list_date is null
    }
}
