using System.Numerics;
using K7.Engine.Scene;

namespace K7.Engine.Ui;

/// <summary>Measures what widgets take up together, whether anything is seen of them or not. Walks the whole branch.</summary>
public static class WidgetBounds
{
    /// <summary>
    /// The box around the enabled widgets here and below, in the space of an object above them; empty without any.
    /// </summary>
    public static Box Of(SceneObject content, SceneObject relativeTo, bool includeInactive = false)
    {
        var bounds = Box.Empty;
        Add(content, content.MatrixWithin(relativeTo), includeInactive, ref bounds);
        return bounds;
    }

    private static void Add(SceneObject at, in Matrix4x4 toTarget, bool includeInactive, ref Box bounds)
    {
        foreach (var component in at.Components)
            if (component is Widget { Enabled: true, IsAlive: true } widget)
                bounds.Add(widget.LocalExtent.Transform(toTarget));
        foreach (var child in at.Children)
            if (child.IsAlive && (includeInactive || child.ActiveSelf))
                Add(child, child.MatrixWithin(at) * toTarget, includeInactive, ref bounds);
    }
}
