namespace K7.Api.Cheer.Vote.Request
{
    /// <summary>api/cheer/vote gives cheer points to a character in a vote event.</summary>
    public sealed class Main
    {
        public int event_id;
        public int chara_id;
        public uint cheer_point; // points to give
    }
}

namespace K7.Api.Cheer.Vote.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/cheer/vote.</summary>
    public sealed class Main : DeltaBody
    {
        public string? vote_ranking_date; // unused
        public string? self_ranking_date; // when the places were counted
        public RankingInfo.RankingInfoObject[]? ranking_info; // one row a character
    }
}

namespace K7.Api.Cheer.Vote.Response.RankingInfo
{
    /// <summary>The player's place for one character.</summary>
    public sealed class RankingInfoObject
    {
        public int? chara_id;
        public int up_flag; // unused
        public uint ranking;
    }
}
