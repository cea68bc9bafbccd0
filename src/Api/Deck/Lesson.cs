namespace K7.Api.Deck.Lesson;

public static class Request
{
    /// <summary>api/deck/lesson saves lesson decks.</summary>
    public sealed class Main
    {
        public DeckLesson.DeckLessonObject[]? deck_lesson; // those that changed
    }

    public static class DeckLesson
    {
        /// <summary>A lesson deck as it shall be.</summary>
        public sealed class DeckLessonObject
        {
            public int deck_no;
            public long? card_no_1; // null for an empty slot
            public long? card_no_2;
            public long? card_no_3;
            public long? card_no_4;
            public long? card_no_5;
            public int main_deck_flag; // 1 on the one main deck
        }
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/deck/lesson.</summary>
    public sealed class Main
    {
        public UDeckLessonObject[]? u_deck_lesson; // all lesson decks
    }
}
