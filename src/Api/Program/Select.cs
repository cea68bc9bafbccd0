namespace K7.Api.Program.Select;

public static class Request
{
    /// <summary>api/program/select marks a program as visited.</summary>
    public sealed class Main
    {
        public int program_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/program/select.</summary>
    public sealed class Main : DeltaBody;
}
