namespace K7.Api.Card.Bloom;

public static class Request
{
    /// <summary>api/card/bloom raises a card to its next bloom stage, at the cost of partner cards.</summary>
    public sealed class Main
    {
        public long base_card_no; // the card that blooms
        public long[]? material_card_list; // card numbers of the partners, which are consumed
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/card/bloom.</summary>
    public sealed class Main : DeltaBody
    {
        public UDeckTheaterObject[]? u_deck_theater; // the theater decks after it, or null
    }
}
