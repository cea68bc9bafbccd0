namespace K7.Api.Performance.Retire;

public static class Request
{
    /// <summary>api/performance/retire gives up a pending event performance.</summary>
    public sealed class Main
    {
        public int program_id;
        public int performance_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/performance/retire.</summary>
    public sealed class Main : DeltaBody;
}
