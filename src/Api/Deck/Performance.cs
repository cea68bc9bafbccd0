namespace K7.Api.Deck.Performance;

public static class Request
{
    /// <summary>api/deck/performance saves performance decks.</summary>
    public sealed class Main
    {
        public DeckPerformance.DeckPerformanceObject[]? deck_performance; // those that changed
    }

    public static class DeckPerformance
    {
        /// <summary>A performance deck as it shall be.</summary>
        public sealed class DeckPerformanceObject
        {
            public int deck_no;
            public long? card_no_1; // null for an empty slot
            public long? card_no_2;
            public long? card_no_3;
            public long? card_no_4;
            public long? card_no_5;
        }
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/deck/performance.</summary>
    public sealed class Main
    {
        public UDeckPerformanceObject[]? u_deck_performance; // all performance decks
    }
}
