namespace K7.Api.Lesson.Start;

public static class Request
{
    /// <summary>api/lesson/start begins a lesson with one of the player's lesson decks.</summary>
    public sealed class Main
    {
        public int program_id;
        public int lesson_id;
        public int use_deck_no; // lesson deck, 1 to 5
        public int? item_id; // 63 to pay with the all-day ticket, else null
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/lesson/start.</summary>
    public sealed class Main : DeltaBody
    {
        public string? hash; // token of the run, to be sent with the next request
    }
}
