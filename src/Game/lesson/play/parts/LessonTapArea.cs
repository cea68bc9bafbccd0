namespace K7.Game;

/// <summary>Takes every tap that no button takes.</summary>
public sealed class LessonTapArea : LessonPart<LessonTapArea>
{
    [Part("TapArea")] public SceneObject tapArea = null!;
}
