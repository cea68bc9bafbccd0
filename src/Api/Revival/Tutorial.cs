namespace K7.Api.Revival.Tutorial.Request
{
    /// <summary>api/revival/tutorial tells that the revival guide was shown.</summary>
    public sealed class Main
    {
        public int event_revival_id;
        public int event_id;
    }
}

namespace K7.Api.Revival.Tutorial.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/revival/tutorial.</summary>
    public sealed class Main : DeltaBody;
}
