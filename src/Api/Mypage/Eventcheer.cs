namespace K7.Api.Mypage.Eventcheer;

public static class Request
{
    /// <summary>api/mypage/eventcheer gives the player's places in a vote event.</summary>
    public sealed class Main
    {
        public int event_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/mypage/eventcheer.</summary>
    public sealed class Main
    {
        public string? vote_ranking_date; // when the votes were last counted
        public string? self_ranking_date; // when the player's places were last counted
        public RankingInfo.RankingInfoObject[]? ranking_info; // one row a character
    }

    public static class RankingInfo
    {
        /// <summary>The player's place for one character.</summary>
        public sealed class RankingInfoObject
        {
            public int? chara_id;
            public int up_flag; // 1: the place rose
            public uint ranking;
        }
    }
}
