namespace K7.Api.Voice.Read;

public static class Request
{
    /// <summary>api/voice/read marks voices as played.</summary>
    public sealed class Main
    {
        public int[]? voice_id_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/voice/read.</summary>
    public sealed class Main : DeltaBody;
}
