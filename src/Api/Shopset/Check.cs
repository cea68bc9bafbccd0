namespace K7.Api.Shopset.Check;

public static class Request
{
    /// <summary>api/shopsetbox/check asks leave to buy a set.</summary>
    public sealed class Main
    {
        public int box_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shopsetbox/check.</summary>
    public sealed class Main
    {
        public string? token; // to be sent back with the receipt
        public string? shop_unique; // payload for the store; null or empty: no purchase
    }
}
