namespace K7.Api.Deck.Favorite;

public static class Request
{
    /// <summary>api/deck/favorite saves the favourite deck.</summary>
    public sealed class Main
    {
        public DeckFavorite.DeckFavoriteObject[]? deck_favorite; // one row
    }

    public static class DeckFavorite
    {
        /// <summary>The favourite deck as it shall be.</summary>
        public sealed class DeckFavoriteObject
        {
            public int deck_no;
            public long card_no_1; // 0 or below for an empty slot, here and in the next four
            public long card_no_2;
            public long card_no_3;
            public long card_no_4;
            public long card_no_5;
            public long? card_no_6; // null for an empty slot
        }
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/deck/favorite.</summary>
    public sealed class Main
    {
        public UDeckFavoriteObject[]? u_deck_favorite;
    }
}
