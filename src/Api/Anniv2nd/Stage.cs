namespace K7.Api.Anniv2nd.Stage;

public static class Request
{
    /// <summary>api/anniv2nd/stage gives track points to a character's stage in the anniversary event.</summary>
    public sealed class Main
    {
        public int event_id;
        public int chara_id;
        public int track_point; // points to give
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/anniv2nd/stage.</summary>
    public sealed class Main : DeltaBody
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
