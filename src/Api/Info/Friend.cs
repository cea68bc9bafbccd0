namespace K7.Api.Info.Friend;

public static class Request
{
    /// <summary>api/info/friend lists friends, friend requests and suggested players.</summary>
    public sealed class Main
    {
        public int all_flag; // 1: all four lists, 0: only the guest list
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/info/friend.</summary>
    public sealed class Main
    {
        public string? friend_list_date; // read marker, sent back by friend/listread
        public FriendListObject[]? friend_list;
        public FriendListObject[]? friend_request_list; // players the player asked
        public string? friend_accept_list_date; // read marker, sent back by friend/acceptlistread
        public FriendListObject[]? friend_accept_list; // players who asked the player
        public FriendListObject[]? guest_list; // players suggested
    }
}
