namespace K7.Game;

/// <summary>The registry of timelines: what is put back snaps onto its parent.</summary>
public sealed class TimelineParentManager : ParentManager
{
    protected override void putBack(SceneObject child, SceneObject parent) => Snap(child, parent);
}
