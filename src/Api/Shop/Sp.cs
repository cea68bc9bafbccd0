namespace K7.Api.Shop.Sp;

public static class Request
{
    /// <summary>api/shop/sp restores SP with items or diamonds.</summary>
    public sealed class Main
    {
        public int consume_type; // Sys.RecoverType: Item 1, Diamond 2
        public int? id; // the item used, or null
        public int count; // items used, or points to restore at one diamond each
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shop/sp.</summary>
    public sealed class Main : DeltaBody;
}
