namespace K7.Api.Scout.Play;

public static class Request
{
    /// <summary>api/scout/play draws cards from a scout.</summary>
    public sealed class Main
    {
        public int scout_id;
        public int consume_type; // how it is paid, Sys.ScoutConsumeType 1 to 6
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/scout/play.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? scout; // one row a card, in the order they are shown
        public ItemEventInfoRootObject? ticket; // a ticket that came with the draw, or null
        public ItemEventInfoRootObject? bonus; // what else came with it, or null
        public UScoutLimitedObject[]? u_scout_limited;
    }
}
