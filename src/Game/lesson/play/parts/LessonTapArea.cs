namespace K7.Game;

/// <summary>Takes every tap that no button takes.</summary>
public sealed class LessonTapArea : LessonPart<LessonTapArea>
{
    [Authored] public SceneObject tapArea = null!;

    public override void Reset() => tapArea = Object.Part("TapArea");
}
