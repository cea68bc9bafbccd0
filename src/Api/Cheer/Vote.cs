namespace K7.Api.Cheer.Vote;

public static class Request
{
    /// <summary>api/cheer/vote gives cheer points to a character in a vote event.</summary>
    public sealed class Main
    {
        public int event_id;
        public int chara_id;
        public uint cheer_point; // points to give
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/cheer/vote.</summary>
    public sealed class Main : DeltaBody
    {
        public string? vote_ranking_date; // unused
        public string? self_ranking_date; // when the places were counted
        public RankingInfo.RankingInfoObject[]? ranking_info; // one row a character
    }

    public static class RankingInfo
    {
        /// <summary>The player's place for one character.</summary>
        public sealed class RankingInfoObject
        {
            public int? chara_id;
            public int up_flag; // unused
            public uint ranking;
        }
    }
}
