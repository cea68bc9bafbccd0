using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Rendering;

/// <summary>
/// Something that can be seen. Within its panel what has the larger depth is drawn later, and among equals what stands
/// later in the tree.
/// </summary>
public abstract class Drawable : Component, IExtent
{
    [Authored] private int _depth;

    /// <summary>From -8192 to 8191.</summary>
    public int Depth
    {
        get => _depth;
        set => _depth = Math.Clamp(value, -8192, 8191);
    }

    public abstract Box LocalExtent { get; }

    /// <summary>Whether drawing it takes no waiting.</summary>
    public virtual bool IsReady => true;

    /// <summary>Says that it will be drawn soon, so that its pictures are there in time.</summary>
    public virtual void Fetch()
    {
    }

    /// <summary>Says so of all that can be seen of a branch, if its parts are switched on.</summary>
    public static void FetchAll(SceneObject? branch)
    {
        foreach (var part in branch?.GetComponentsInChildren<Drawable>(includeInactive: true) ?? [])
            part.Fetch();
    }

    /// <summary>Draws itself in world space. Runs every frame in which it is in view, so it must not allocate.</summary>
    protected internal abstract void Draw(in DrawContext context);

    /// <summary>To be called when <see cref="LocalExtent"/> changes.</summary>
    protected void ExtentChanged() => Object?.Unsurvey();
}
