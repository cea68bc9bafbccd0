namespace K7.Api.Performance.Support;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/performance/support, which lists the players who may support an act as guest.</summary>
    public sealed class Main
    {
        public FriendListObject[]? friend_list;
        public FriendListObject[]? guest_list; // other players
    }
}
