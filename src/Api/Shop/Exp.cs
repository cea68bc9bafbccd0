namespace K7.Api.Shop.Exp;

public static class Request
{
    /// <summary>api/shop/exp uses experience items.</summary>
    public sealed class Main
    {
        public int consume_type; // Sys.RecoverType, always Item 1
        public int id; // the item used
        public int count;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shop/exp.</summary>
    public sealed class Main : DeltaBody
    {
        public int rank_up_flag; // 1: the player's rank rose
        public RankUpEventInfo.RankUpEventInfoObject? rank_up_event_info;
        public ItemEventInfoRootObject? rank_up; // its rewards
        public int loop_rank_up_flag; // 1: a rank-up beyond the highest rank
        public int rank_exp_story_open_flag; // 1: the experience counts towards the next story episode
        public ItemEventInfoRootObject? event_point_achievement; // petit event rewards reached
    }

    public static class RankUpEventInfo
    {
        /// <summary>What a new player rank opened.</summary>
        public sealed class RankUpEventInfoObject
        {
            public int story_open_flag;
            public int program_open_flag;
            public int spot_open_flag;
            public int friend_open_flag; // 1: room for more friends
        }
    }
}
