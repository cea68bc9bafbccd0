namespace K7.Api.Cardstorage.List;

public static class Request
{
    /// <summary>api/cardstorage/list lists the cards put away in the storage.</summary>
    public sealed class Main
    {
        public string? hash; // version tag of the list the client holds, or null
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/cardstorage/list.</summary>
    public sealed class Main
    {
        public string? hash; // version tag of the list
        public UCardObject[]? u_card_storage; // null when the client's list still holds
    }
}
