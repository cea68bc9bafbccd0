namespace K7.Api.Outing.Retire;

public static class Request
{
    /// <summary>api/outing/retire gives up a pending outing.</summary>
    public sealed class Main
    {
        public int program_id;
        public int outing_id;
        public int spot_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/outing/retire.</summary>
    public sealed class Main : DeltaBody;
}
