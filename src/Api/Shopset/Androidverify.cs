namespace K7.Api.Shopset.Androidverify;

public static class Request
{
    /// <summary>api/shopsetbox/androidverify hands in the store's receipt for a set.</summary>
    public sealed class Main
    {
        public string? token; // from shopsetbox/check
        public string? purchase_data; // the receipt's inner JSON text, unchanged
        public string? signature; // the store's signature of it
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shopsetbox/androidverify.</summary>
    public sealed class Main : DeltaBody
    {
        public string? purchase_token; // unused
    }
}
