namespace K7.Api.Shopset.Iosverify;

public static class Request
{
    /// <summary>api/shopsetbox/iosverify hands in the store's receipt for a set.</summary>
    public sealed class Main
    {
        public string? token; // from shopsetbox/check
        public string? receipt; // the application receipt, unchanged
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shopsetbox/iosverify.</summary>
    public sealed class Main : DeltaBody;
}
