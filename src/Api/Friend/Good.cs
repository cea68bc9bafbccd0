namespace K7.Api.Friend.Good;

public static class Request
{
    /// <summary>api/friend/good sends flowers to friends, which earns friend points.</summary>
    public sealed class Main
    {
        public uint[]? target_player_id_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/friend/good.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? friend_flower; // the friend points earned
        public string? friend_list_date; // read marker
        public FriendListObject[]? friend_list;
        public int remove_flag; // other than 0: a single friend's flower earned nothing
    }
}
