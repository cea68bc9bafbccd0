namespace K7.Api.Shop.Androidverify;

public static class Request
{
    /// <summary>api/shop/androidverify hands in the store's receipt, upon which the goods are credited.</summary>
    public sealed class Main
    {
        public string? purchase_data; // the receipt's inner JSON text, unchanged
        public string? signature; // the store's signature of it
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shop/androidverify.</summary>
    public sealed class Main : DeltaBody
    {
        public string? purchase_token; // unused
    }
}
