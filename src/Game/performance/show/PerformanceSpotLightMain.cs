namespace K7.Game;

/// <summary>The spotlights of a show.</summary>
public sealed class PerformanceSpotLightMain : Component
{
    [Authored] public SceneObject ctrlPosObj = null!;
}
