namespace K7.Api.Shop.Cardmax;

public static class Request
{
    /// <summary>api/shop/cardmax buys room for more cards.</summary>
    public sealed class Main
    {
        public int open_card_max_count; // places to add, a multiple of 5; one diamond each
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shop/cardmax.</summary>
    public sealed class Main : DeltaBody;
}
