namespace K7.Game;

/// <summary>The stage of a show, with the objects on which its set, its figures and its props hang.</summary>
public sealed class PerformanceStageAllMain : Component
{
    [Authored] public SceneObject ctrlScaleObj = null!;
    [Authored] public SceneObject linkSdChrObj = null!;
    [Authored] public SceneObject linkObj = null!;
}
