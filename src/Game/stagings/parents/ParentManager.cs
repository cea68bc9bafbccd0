namespace K7.Game;

/// <summary>Remembers where props and figures belong, so that they can be put back after they changed hands.</summary>
public abstract class ParentManager
{
    private readonly List<ChildObject> m_children = [];

    /// <summary>Hangs the object on the parent, at its place and turn, with its scale and on its layer.</summary>
    public static void Snap(SceneObject child, SceneObject parent)
    {
        child.SetParent(parent);
        (child.LocalPosition, child.LocalEuler, child.LocalScale) = (default, default, parent.LocalScale);
        takeLayer(child, parent);
    }

    /// <summary>The same for an event or clip: the registry, if there is one, notes whether the object stays there.</summary>
    public static void Attach(SceneObject child, SceneObject parent, ParentManager? registry, bool keep, Vector3? place)
    {
        Snap(child, parent);
        registry?.Change(child, keep);
        if (place is { } at)
            child.LocalPosition = at;
    }

    /// <summary>Replaces all that was registered. A child that is listed twice belongs to its first parent.</summary>
    public void Create(IEnumerable<KeyValuePair<SceneObject, List<SceneObject>>> map)
    {
        m_children.Clear();
        foreach (var (parent, children) in map)
            foreach (var child in children ?? [])
                if (!m_children.Exists(known => known.obj == child))
                    m_children.Add(new ChildObject(child, parent));
    }

    public void Change(SceneObject child, bool keep) => m_children.Find(known => known.obj == child)?.keep = keep;

    /// <summary>Puts back all children that are not to be kept where they are.</summary>
    public void Reset()
    {
        foreach (var child in m_children)
            if (!child.keep && child.obj.IsAlive && child.parent.IsAlive)
                putBack(child.obj, child.parent);
    }

    public void Dispose() => m_children.Clear();

    protected static void takeLayer(SceneObject child, SceneObject parent)
    {
        if (child.Layer != parent.Layer)
            child.SetLayerChildren(parent.Layer, true);
    }

    protected abstract void putBack(SceneObject child, SceneObject parent);

    private sealed record ChildObject(SceneObject obj, SceneObject parent)
    {
        public bool keep { get; set; }
    }
}
