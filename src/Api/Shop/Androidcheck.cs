namespace K7.Api.Shop.Androidcheck;

public static class Request
{
    /// <summary>api/shop/androidcheck asks leave to buy a diamond pack, and gets the payload for the store.</summary>
    public sealed class Main
    {
        public int product_id; // key of m_product, not the store's name
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shop/androidcheck.</summary>
    public sealed class Main
    {
        public string? token; // payload for the store; null or empty: no purchase
    }
}
