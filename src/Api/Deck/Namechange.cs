namespace K7.Api.Deck.Namechange;

public static class Request
{
    /// <summary>api/deck/namechange renames a deck.</summary>
    public sealed class Main
    {
        public int deck_type; // 1 lesson, 2 performance, 4 favourite
        public int deck_no;
        public string? deck_name;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/deck/namechange.</summary>
    public sealed class Main
    {
        public UDeckLessonObject[]? u_deck_lesson; // each null unless it changed
        public UDeckPerformanceObject[]? u_deck_performance;
        public UDeckBattleObject[]? u_deck_battle;
        public UDeckFavoriteObject[]? u_deck_favorite;
    }
}
