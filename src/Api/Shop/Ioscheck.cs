namespace K7.Api.Shop.Ioscheck;

public static class Request
{
    /// <summary>api/shop/ioscheck asks leave to buy a diamond pack; status 200 alone grants it.</summary>
    public sealed class Main
    {
        public int product_id; // key of m_product
    }
}

public static class Response
{
    /// <summary>The answer to api/shop/ioscheck.</summary>
    public sealed class Root : Reply;
}
