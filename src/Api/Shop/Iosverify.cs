namespace K7.Api.Shop.Iosverify;

public static class Request
{
    /// <summary>api/shop/iosverify hands in the store's receipt, upon which the goods are credited.</summary>
    public sealed class Main
    {
        public string? receipt; // the application receipt, unchanged
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shop/iosverify.</summary>
    public sealed class Main : DeltaBody;
}
