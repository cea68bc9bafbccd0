namespace K7.Api.Program.Select.Request
{
    /// <summary>api/program/select marks a program as visited.</summary>
    public sealed class Main
    {
        public int program_id;
    }
}

namespace K7.Api.Program.Select.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/program/select.</summary>
    public sealed class Main : DeltaBody;
}
