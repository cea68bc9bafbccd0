namespace K7.Api.Friend.Delete.Request
{
    /// <summary>api/friend/delete ends a friendship.</summary>
    public sealed class Main
    {
        public uint target_player_id;
    }
}

namespace K7.Api.Friend.Delete.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/friend/delete.</summary>
    public sealed class Main
    {
        public string? friend_list_date; // read marker
        public FriendListObject[]? friend_list;
    }
}
