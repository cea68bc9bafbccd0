namespace K7.Api.Log.Error;

public static class Response
{
    /// <summary>Part of the schema; no operation answers with it.</summary>
    public sealed class Root : Reply;
}
