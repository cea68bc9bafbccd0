namespace K7.Api.Revival.Select;

public static class Request
{
    /// <summary>api/revival/select chooses the event that a revival brings back.</summary>
    public sealed class Main
    {
        public int event_revival_id;
        public int event_id; // the event to bring back
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/revival/select.</summary>
    public sealed class Main : DeltaBody;
}
