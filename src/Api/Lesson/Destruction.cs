namespace K7.Api.Lesson.Destruction;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/lesson/destruction, which abandons the lesson in progress.</summary>
    public sealed class Main : DeltaBody;
}
