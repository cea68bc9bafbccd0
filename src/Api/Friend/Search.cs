namespace K7.Api.Friend.Search.Request
{
    /// <summary>api/friend/search finds a player by public id.</summary>
    public sealed class Main
    {
        public uint public_id;
    }
}

namespace K7.Api.Friend.Search.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/friend/search.</summary>
    public sealed class Main
    {
        public FriendListObject[]? guest_list; // exactly one player
    }
}
