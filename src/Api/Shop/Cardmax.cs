namespace K7.Api.Shop.Cardmax.Request
{
    /// <summary>api/shop/cardmax buys room for more cards.</summary>
    public sealed class Main
    {
        public int open_card_max_count; // places to add, a multiple of 5; one diamond each
    }
}

namespace K7.Api.Shop.Cardmax.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shop/cardmax.</summary>
    public sealed class Main : DeltaBody;
}
