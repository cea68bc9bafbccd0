namespace K7.Api.Mypage.Eventranking;

public static class Request
{
    /// <summary>api/mypage/eventranking gives one page of an event's ranking.</summary>
    public sealed class Main
    {
        public int event_id;
        public uint page_no; // from 1; 0 asks for the page with the player
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/mypage/eventranking.</summary>
    public sealed class Main
    {
        public uint page_no; // the page it is, from 1
        public uint self_ranking; // 0 while unranked
        public RankingBorderInfoObject[]? ranking_border_info;
        public RankingListObject[]? ranking_list;
        public uint? participants; // ranked players
    }
}
