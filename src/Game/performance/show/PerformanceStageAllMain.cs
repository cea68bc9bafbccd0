namespace K7.Game;

/// <summary>The stage of a show, with the objects on which its set, its figures and its props hang.</summary>
public sealed class PerformanceStageAllMain : Component
{
    [Authored] public SceneObject ctrlScaleObj = null!;
    [Authored] public SceneObject linkSdChrObj = null!;
    [Authored] public SceneObject linkObj = null!;
}

/// <summary>The room in which a show's spotlights are painted.</summary>
public sealed class PerformanceRenderTexMain : Component
{
    [Authored] public SceneObject panelRenderTexObj = null!;
}

/// <summary>The spotlights of a show.</summary>
public sealed class PerformanceSpotLightMain : Component
{
    [Authored] public SceneObject ctrlPosObj = null!;
}
