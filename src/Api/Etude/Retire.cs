namespace K7.Api.Etude.Retire.Request
{
    /// <summary>api/etude/retire gives up a pending etude.</summary>
    public sealed class Main
    {
        public int program_id;
        public int etude_id;
    }
}

namespace K7.Api.Etude.Retire.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/etude/retire.</summary>
    public sealed class Main : DeltaBody;
}
