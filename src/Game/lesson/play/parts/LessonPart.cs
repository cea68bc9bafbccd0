namespace K7.Game;

/// <summary>Base of the parts that a lesson has one of. The first that is alive is the one that counts.</summary>
public abstract class LessonPart<T> : MonoAutoHierarchy where T : LessonPart<T>
{
    private static readonly PerGame<T?> s_instance = new();

    protected LessonPart() => IsResting = true;

    public static T instance => s_instance.Value.OrNone()!;

    protected override void Wake() => s_instance.Value = s_instance.Value.OrNone() ?? (T)this;
}
