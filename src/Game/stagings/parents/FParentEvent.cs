namespace K7.Game;

/// <summary>The owner changes hands. Nothing is undone when the event ends.</summary>
public sealed class FParentEvent : SequenceEvent
{
    [Authored] public FParentEventData m_data = new();
    [Authored] public SceneObject? m_parent;
    [Authored] public string m_path = "";
    [Authored] public bool m_keep;

    // The path stays as it was written, so that a copy for another figure can lead it through that one.
    protected override void OnInit()
    {
        if (!Alive(m_parent))
            m_parent = ScenePath.Find(m_path, Sequence.Object);
        else if (m_path == "")
            m_path = FluxManager.GetTransformPath(m_parent);
    }

    protected override void OnOwnerReplaced(string oldPath, string newPath)
    {
        if (m_path == oldPath || m_path.StartsWith(oldPath + "/", StringComparison.Ordinal))
            (m_path, m_parent) = (newPath + m_path[oldPath.Length..], null);
    }

    protected override void OnTrigger(float timeSinceTrigger)
    {
        if (Alive(m_parent) && Owner is { } owner)
            ParentManager.Attach(owner, m_parent, FluxManager.Instance?.Parent, m_keep, m_data.isSetPos ? m_data.setPos : null);
    }
}
