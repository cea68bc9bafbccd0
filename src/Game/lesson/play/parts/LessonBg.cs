/*
 * Sets the sprite's local position to z 500 in Wake, and in Begin loads one fixed picture into it
 * under the lesson scene's tag.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The rehearsal room as a background of its own.</summary>
public sealed class LessonBg : Component
{
    public const string PathPicture = "Img/StoryBg01/StoryBg01_028_01.png";

    [Authored] public SpriteTexture lessonBg = null!;

    protected override void Wake() => lessonBg.Object.LocalPosition = new Vector3(0, 0, 500);

    protected override void Begin() => lessonBg.Texture = AppResourceManager.Load<Texture>(PathPicture, AppSceneLesson.TagName);
}
