namespace K7.Api.Performance.Start;

public static class Request
{
    /// <summary>api/performance/start plays a performance.</summary>
    public sealed class Main
    {
        public int program_id;
        public int performance_id;
        public int use_sp; // SP spent, 1 to 5
        public long satisfy_point; // satisfaction points the deck earns, as the client reckons them
        public int used_deck_no; // performance deck, 1 to 6
        public UDeckPerformanceObject[]? u_deck_performance; // decks edited since they were last saved, or empty
        public uint? support_friend_id; // the guest; null when it is the camp event's own member
        public int card_id; // the guest's card
        public long?[]? link_special_list; // event link skills the deck sets off; null when none
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/performance/start.</summary>
    public sealed class Main : DeltaBody
    {
        public int injustice_flag; // 1: the values sent were refused, and nothing else counts
        public ItemEventInfoRootObject? performance_first_clear; // rewards of the first clear, or null
        public ItemEventInfoRootObject? performance_clear; // rewards of this clear, coins included
        public UDeckPerformanceObject[]? u_deck_performance;
        public ItemEventInfoRootObject? event_point_achievement; // event point rewards reached, or null
        public int? boost_event_point; // event points from boost cards, or null
        public int? boost_set_event_point; // event points from a set of boost cards, or null
        public int? link_special_event_point; // event points from event link skills, or null
        public int performance_flag; // 1: an emergency performance opened
        public PerformanceEventInfo.PerformanceEventInfoObject? performance_event_info;
    }

    public static class PerformanceEventInfo
    {
        /// <summary>An emergency performance that opened.</summary>
        public sealed class PerformanceEventInfoObject
        {
            public int program_id;
            public int performance_id;
        }
    }
}
