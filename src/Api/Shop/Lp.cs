namespace K7.Api.Shop.Lp.Request
{
    /// <summary>api/shop/lp restores LP with items or diamonds.</summary>
    public sealed class Main
    {
        public int consume_type; // Sys.RecoverType: Item 1, Diamond 2
        public int? id; // the item used, or null
        public int count; // items used, or diamonds spent (5 fill it up)
    }
}

namespace K7.Api.Shop.Lp.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shop/lp.</summary>
    public sealed class Main : DeltaBody;
}
