namespace K7.Api.Outing.Open;

public static class Request
{
    /// <summary>api/outing/open opens the newest spot of an outing event's map.</summary>
    public sealed class Main
    {
        public int event_id;
        public int spot_id; // Sys.OutingSpot
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/outing/open.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? outing_spot_open; // the reward
    }
}
