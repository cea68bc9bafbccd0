namespace K7.Api.Revival.Tutorial;

public static class Request
{
    /// <summary>api/revival/tutorial tells that the revival guide was shown.</summary>
    public sealed class Main
    {
        public int event_revival_id;
        public int event_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/revival/tutorial.</summary>
    public sealed class Main : DeltaBody;
}
