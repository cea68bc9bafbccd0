namespace K7.Game;

/// <summary>Base of the parts that a lesson has one of. The first that is alive is the one that counts.</summary>
public abstract class LessonPart<T> : MonoAutoHierarchy where T : LessonPart<T>
{
    private static T? s_instance;

    protected LessonPart() => IsResting = true;

    public static T instance => s_instance.OrNone()!;

    protected override void Wake() => s_instance = s_instance.OrNone() ?? (T)this;
}
