namespace K7.Game;

/// <summary>The lights of the stage.</summary>
public sealed class RenderSpotLightMain : Component
{
    /// <summary>The one into which the boxes fall.</summary>
    [Authored] public SceneObject ctrlLightB = null!;
}
