namespace K7.Api.Work.Start;

public static class Request
{
    /// <summary>api/work/start begins a part-time job at a spot.</summary>
    public sealed class Main
    {
        public int workarea_id;
        public int workspot_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/work/start.</summary>
    public sealed class Main
    {
        public string? hash; // token of the job, to be sent at its end
    }
}
