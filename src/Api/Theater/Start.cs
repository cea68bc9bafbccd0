namespace K7.Api.Theater.Start;

public static class Request
{
    /// <summary>api/theater/start stages a theater play with a cast of six.</summary>
    public sealed class Main
    {
        public int program_id;
        public int theater_id;
        public UDeckTheaterObject[]? u_deck_theater; // the cast, one row
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/theater/start.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? theater_first_clear; // rewards of the first staging, or null
        public UDeckTheaterObject[]? u_deck_theater;
        public ItemEventInfoRootObject? event_point_achievement; // event point rewards reached, or null
        public int? boost_event_point; // event points from boost cards, or null
    }
}
