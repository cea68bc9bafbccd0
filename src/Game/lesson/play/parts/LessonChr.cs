namespace K7.Game;

/// <summary>The figure of whoever has the turn, and the light behind it when the lesson is over.</summary>
public sealed class LessonChr : LessonPart<LessonChr>
{
    [Part("Img_Chr")] public Picture lessonChr = null!;
    [Part("Glory")] public SceneObject glory = null!;
}
