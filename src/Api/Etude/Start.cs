namespace K7.Api.Etude.Start;

public static class Request
{
    /// <summary>api/etude/start plays an etude against a rival troupe.</summary>
    public sealed class Main
    {
        public int program_id;
        public int etude_id;
        public int use_sp; // SP spent, 1 to 5
        public long get_gauge_point; // gauge points the deck earns, as the client reckons them
        public int used_deck_no; // performance deck, 1 to 6
        public UDeckPerformanceObject[]? u_deck_performance; // decks edited since they were last saved, or empty
        public uint support_friend_id; // the guest; 0 when it is the camp event's own member
        public int card_id; // the guest's card
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/etude/start.</summary>
    public sealed class Main : DeltaBody
    {
        public int injustice_flag; // 1: the values sent were refused, and nothing else counts
        public ItemEventInfoRootObject? etude_first_clear; // rewards of the first clear, or null
        public UDeckPerformanceObject[]? u_deck_performance;
        public ItemEventInfoRootObject? event_point_achievement; // event point rewards reached, or null
        public int[]? over_act_list; // gauge points at which an over-act happens, ascending
        public string? over_act_coefficient; // as text for the result, or null
        public int? boost_event_point; // event points from boost cards, or null
        public int tipping_flag; // 1: the chance bonus follows
        public int[]? tipping_chara_icon_list; // icon of each of its slots, 1 to 4
    }
}
