namespace K7.Game;

/// <summary>What takes a tap anywhere on the story's screen.</summary>
public sealed class StoryTapAreaMain : Component
{
    [Authored] public SceneObject tapArea = null!;
}
