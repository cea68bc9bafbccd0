namespace K7.Game;

/// <summary>What the unit rehearses in each lesson, by the names of its stagings.</summary>
[Authored]
public sealed class LessonExercises
{
    public const string Path = "ScriptableObject/Lesson/Exercises.asset";

    private List<Lesson> lessons = [];

    public string Of(int program, int lesson) =>
        lessons.Find(one => (one.program, one.lesson) == (program, lesson))?.exercise ?? "";

    [Authored]
    public sealed class Lesson
    {
        public int program { get; init; }

        public int lesson { get; init; }

        public string exercise { get; init; } = "";
    }
}
