namespace K7.Game;

/// <summary>The room in which a show's spotlights are painted.</summary>
public sealed class PerformanceRenderTexMain : Component
{
    [Authored] public SceneObject panelRenderTexObj = null!;
}
