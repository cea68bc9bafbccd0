namespace K7.Game;

/// <summary>The root of a draw's hall and stage.</summary>
public sealed class ScoutAll : Component
{
    [Authored] public SceneObject ctrlScale = null!;
}
