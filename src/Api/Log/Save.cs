namespace K7.Api.Log.Save;

public static class Request
{
    /// <summary>Part of the schema; no operation sends it.</summary>
    public sealed class Main
    {
        public string? filename;
        public string? contents;
    }
}

public static class Response
{
    /// <summary>Part of the schema; no operation answers with it.</summary>
    public sealed class Root : Reply;
}
