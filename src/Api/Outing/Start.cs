namespace K7.Api.Outing.Start;

public static class Request
{
    /// <summary>api/outing/start plays an outing.</summary>
    public sealed class Main
    {
        public int program_id;
        public int outing_id;
        public int spot_id; // Sys.OutingSpot
        public int use_sp; // SP spent, 1 to 5
        public long satisfy_point; // satisfaction points the deck earns, as the client reckons them
        public int used_deck_no; // performance deck, 1 to 6
        public UDeckPerformanceObject[]? u_deck_performance; // decks edited since they were last saved, or empty
        public uint support_friend_id; // the guest; 0 when it is the camp event's own member
        public int card_id; // the guest's card
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/outing/start.</summary>
    public sealed class Main : DeltaBody
    {
        public int injustice_flag; // 1: the values sent were refused, and nothing else counts
        public ItemEventInfoRootObject? outing_first_clear; // rewards of the first clear, or null
        public ItemEventInfoRootObject? outing_clear; // rewards of this clear, coins included
        public UDeckPerformanceObject[]? u_deck_performance;
        public ItemEventInfoRootObject? event_point_achievement; // event point rewards reached, or null
        public int? boost_event_point; // event points from boost cards, or null
        public int? boost_set_event_point; // event points from a set of boost cards, or null
        public int? link_special_event_point; // event points from event link skills, or null
        public int outing_flag; // 1: an emergency outing opened
        public OutingEventInfo.OutingEventInfoObject? outing_event_info;
    }

    public static class OutingEventInfo
    {
        /// <summary>An emergency outing that opened.</summary>
        public sealed class OutingEventInfoObject
        {
            public int program_id;
            public int outing_id;
            public int spot_id;
        }
    }
}
