namespace K7.Api.Etude.Retire;

public static class Request
{
    /// <summary>api/etude/retire gives up a pending etude.</summary>
    public sealed class Main
    {
        public int program_id;
        public int etude_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/etude/retire.</summary>
    public sealed class Main : DeltaBody;
}
