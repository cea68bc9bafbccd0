namespace K7.Game;

/// <summary>A still: a whole picture over a black backdrop.</summary>
public sealed class StoryIllustMain : StoryPictureView
{
    [Authored] public Widget spriteRendererFilter = null!;
}
