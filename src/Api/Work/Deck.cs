namespace K7.Api.Work.Deck.Request
{
    /// <summary>api/work/deck saves the pair of cards that goes to work.</summary>
    public sealed class Main
    {
        public long card_no_1;
        public long card_no_2;
    }
}

namespace K7.Api.Work.Deck.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/work/deck.</summary>
    public sealed class Main
    {
        public UDeckWorkspotObject[]? u_deck_workspot;
    }
}
