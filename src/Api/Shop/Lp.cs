namespace K7.Api.Shop.Lp;

public static class Request
{
    /// <summary>api/shop/lp restores LP with items or diamonds.</summary>
    public sealed class Main
    {
        public int consume_type; // Sys.RecoverType: Item 1, Diamond 2
        public int? id; // the item used, or null
        public int count; // items used, or diamonds spent (5 fill it up)
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shop/lp.</summary>
    public sealed class Main : DeltaBody;
}
