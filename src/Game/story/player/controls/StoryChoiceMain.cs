namespace K7.Game;

/// <summary>The button of one answer.</summary>
public sealed class StoryChoiceMain : Component
{
    [Authored] public SceneObject choies = null!;
    [Authored] public Label choiesUILabel = null!;
}
