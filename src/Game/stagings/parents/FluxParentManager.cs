namespace K7.Game;

/// <summary>The registry of sequences: what is put back stays where it is seen.</summary>
public sealed class FluxParentManager : ParentManager
{
    protected override void putBack(SceneObject child, SceneObject parent)
    {
        child.SetParent(parent, keepWorld: true);
        takeLayer(child, parent);
    }
}
