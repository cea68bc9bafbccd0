namespace K7.Game;

/// <summary>Sweeps across the lesson when an event's act turns up, with a sign if the all-day ticket is in use.</summary>
public abstract class LessonCutin : MonoAutoHierarchy
{
    [Part("Cutin")] public SceneObject ctrlCutin = null!;
    [Part("AllDay")] public SceneObject ctrlAllDay = null!;

    protected LessonCutin() => IsResting = true;
}

public sealed class LessonEvCutin : LessonCutin;

public sealed class LessonEtudeCutin : LessonCutin;

public sealed class LessonOutingCutin : LessonCutin;
