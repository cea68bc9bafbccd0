namespace K7.Game;

/// <summary>Balloons, icons or labels by their kind. One that is not in use waits hidden below the pool's home.</summary>
internal sealed class DisplayPool<TKey>(Component home) where TKey : notnull
{
    private readonly Dictionary<TKey, List<SceneObject>> _made = [];

    // Being hidden says nothing: one below a hidden anchor is still somebody's.
    private readonly HashSet<SceneObject> _inUse = [];

    /// <summary>The first free one of the kind, or a new one, shown below the parent and on its layer.</summary>
    public SceneObject Take(TKey kind, SceneObject parent, Func<SceneObject> create)
    {
        if (!_made.TryGetValue(kind, out var made))
            _made[kind] = made = [];
        made.RemoveAll(one => !one.IsAlive);
        var taken = made.Find(one => !_inUse.Contains(one));
        if (taken is null)
            made.Add(taken = create());
        _inUse.Add(taken);
        taken.SetParent(parent);
        taken.SetLayerChildren(parent.Layer, true);
        taken.SetActive(true);
        return taken;
    }

    public void Release(SceneObject? shown)
    {
        if (shown is null || !_inUse.Remove(shown))
            return;
        shown.SetActive(false);
        if (home.IsAlive)
            shown.SetParent(home.Object);
    }

    public void DestroyAll()
    {
        foreach (var one in _made.Values.SelectMany(made => made))
            one.Destroy();
        Forget();
    }

    public void Forget()
    {
        _made.Clear();
        _inUse.Clear();
    }
}
