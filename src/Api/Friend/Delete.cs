namespace K7.Api.Friend.Delete;

public static class Request
{
    /// <summary>api/friend/delete ends a friendship.</summary>
    public sealed class Main
    {
        public uint target_player_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/friend/delete.</summary>
    public sealed class Main
    {
        public string? friend_list_date; // read marker
        public FriendListObject[]? friend_list;
    }
}
