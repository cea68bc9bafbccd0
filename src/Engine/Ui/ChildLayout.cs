using System.Numerics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>
/// Places the children of its object: once before its first frame, then whenever it is asked. It never moves them by
/// itself, so it costs nothing in between.
/// </summary>
public abstract class ChildLayout : Component
{
    private readonly List<SceneObject> _placed = [];
    [Authored] private bool _hideInactive = true;
    [Authored] private bool _sorted;
    [Authored] private Vector2 _pivot = new(0, 1);
    private bool _isDue = true;

    /// <summary>Whether inactive children give up their places, or keep them free.</summary>
    public bool HideInactive
    {
        get => _hideInactive;
        set => _hideInactive = value;
    }

    /// <summary>Whether the children lie in the order of their names, or in that of the tree.</summary>
    public bool IsSorted
    {
        get => _sorted;
        set => _sorted = value;
    }

    /// <summary>Which point of the whole lies at the object's place: (0, 1) the first child, (0.5, 0.5) the middle.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => _pivot = value;
    }

    /// <summary>Told after every time that the children were placed.</summary>
    public Action? LaidOut;

    /// <summary>Places the children within the call.</summary>
    public void LayOut()
    {
        _isDue = false;
        IsResting = true;
        _placed.Clear();
        foreach (var child in Object.Children)
            if (child.IsAlive && (child.ActiveSelf || !_hideInactive))
                _placed.Add(child);
        if (_sorted)
            _placed.Sort(static (a, b) => string.CompareOrdinal(a.Name, b.Name));
        Place(_placed);
        LaidOut?.Invoke();
    }

    /// <summary>Places the children once in the next frame, however often it was asked until then.</summary>
    public void LayOutNextFrame()
    {
        _isDue = true;
        IsResting = false;
    }

    /// <summary>
    /// Lets the layouts on an object and below it that still wait for their first or next frame take their turn now.
    /// </summary>
    protected static void LayOutWithin(SceneObject child)
    {
        if (child.GetComponent<ChildLayout>() is { _isDue: true, Enabled: true } inner)
            inner.LayOut();
        for (var i = 0; i < child.Children.Count; i++)
            LayOutWithin(child.Children[i]);
    }

    protected abstract void Place(List<SceneObject> children);

    protected override void Begin()
    {
        if (_isDue)
            LayOut();
    }

    protected override void Tick()
    {
        if (_isDue)
            LayOut();
    }
}
