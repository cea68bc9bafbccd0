using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The figure of whoever has the turn, and the light behind it when the lesson is over.</summary>
public sealed class LessonChr : LessonPart<LessonChr>
{
    [Authored] public Picture lessonChr = null!;
    [Authored] public SceneObject glory = null!;

    public override void Reset() => (lessonChr, glory) = (Object.Part<Picture>("Img_Chr"), Object.Part("Glory"));
}
