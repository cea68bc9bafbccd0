namespace K7.Api.Work.Deck;

public static class Request
{
    /// <summary>api/work/deck saves the pair of cards that goes to work.</summary>
    public sealed class Main
    {
        public long card_no_1;
        public long card_no_2;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/work/deck.</summary>
    public sealed class Main
    {
        public UDeckWorkspotObject[]? u_deck_workspot;
    }
}
