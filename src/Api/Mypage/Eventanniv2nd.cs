namespace K7.Api.Mypage.Eventanniv2nd;

public static class Request
{
    /// <summary>api/mypage/eventanniv2nd gives the player's places in the anniversary event.</summary>
    public sealed class Main
    {
        public int event_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/mypage/eventanniv2nd.</summary>
    public sealed class Main
    {
        public RankingInfo.RankingInfoObject[]? ranking_info; // one row a character
    }

    public static class RankingInfo
    {
        /// <summary>The player's place for one character.</summary>
        public sealed class RankingInfoObject
        {
            public int? chara_id;
            public uint ranking;
        }
    }
}
