namespace K7.Api.Mypage.Eventmypage;

public static class Request
{
    /// <summary>api/mypage/eventmypage gives an event's top page its ranking and reward borders.</summary>
    public sealed class Main
    {
        public int event_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/mypage/eventmypage.</summary>
    public sealed class Main
    {
        public uint? self_ranking; // null while unranked
        public RankingBorderInfoObject[]? ranking_border_info;
        public uint? participants; // ranked players; null: no ranking
    }
}
