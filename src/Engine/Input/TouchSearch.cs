using System.Numerics;
using K7.Engine.Rendering;
using K7.Engine.Scene;

namespace K7.Engine.Input;

/// <summary>
/// Finds the topmost collider under a point of the screen, in the order in which the stage draws. Branches that the
/// point misses cost one look.
/// </summary>
internal struct TouchSearch
{
    private readonly Camera _camera;
    private readonly Matrix4x4 _toClip;
    private readonly Vector2 _point;
    private readonly Ray _ray;
    private List<BoxCollider>? _all;
    private BoxCollider? _best;
    private DrawOrder _bestOrder;
    private int _panels;
    private int _colliders;

    private TouchSearch(Camera camera, Vector2 screenPoint)
    {
        _camera = camera;
        _toClip = camera.ViewProjection;
        var rect = camera.ScreenRect;
        var share = new Vector2((screenPoint.X - rect.X) / rect.Width, (screenPoint.Y - rect.Y) / rect.Height);
        _point = share * 2 - Vector2.One;
        Matrix4x4.Invert(_toClip, out var fromClip);
        _ray = new Ray(Unproject(_point, 0, fromClip), Unproject(_point, 1, fromClip));
    }

    /// <summary>
    /// The collider, if any, and the camera through which it was touched; or the first camera that shows the point.
    /// </summary>
    public static BoxCollider? Find(Stage stage, Vector2 screenPoint, out Camera? camera)
    {
        camera = null;
        var cameras = stage.Cameras;
        for (var i = cameras.Count - 1; i >= 0; i--)
        {
            var next = cameras[i];
            if (!next.TakesInput || next.Target is not null || !next.ScreenRect.Contains(screenPoint))
                continue;
            camera ??= next;
            var search = new TouchSearch(next, screenPoint);
            search.Visit(next.Only ?? World.Current.Root, DrawOrder.Group.Top);
            if (search._best is null)
                continue;
            camera = next;
            return search._best;
        }
        return null;
    }

    /// <summary>Adds every collider under the point, covered or not.</summary>
    public static void FindAll(Stage stage, Vector2 screenPoint, List<BoxCollider> found)
    {
        var cameras = stage.Cameras;
        for (var i = cameras.Count - 1; i >= 0; i--)
        {
            if (cameras[i] is not { TakesInput: true, Target: null } next || !next.ScreenRect.Contains(screenPoint))
                continue;
            var search = new TouchSearch(next, screenPoint) { _all = found };
            search.Visit(next.Only ?? World.Current.Root, DrawOrder.Group.Top);
        }
    }

    private void Visit(SceneObject at, DrawOrder.Group panel)
    {
        if (!at.IsAlive || !at.ActiveInHierarchy || at.Alpha <= 0 || (at.LayersBelow & _camera.LayerMask) == 0
            || !_ray.Meets(at.Bounds.Transform(at.WorldMatrix)))
            return;
        var isOnLayer = (_camera.LayerMask & 1u << at.Layer) != 0;
        foreach (var component in at.Components)
        {
            if (component is Panel { IsRunning: true } own)
            {
                if (own.Clips && !own.ClipIn(_toClip).OverlapsFlat(new Box(new Vector3(_point, 0), new Vector3(_point, 0))))
                    return;
                panel = panel.Enter(own, ++_panels, _camera.Axis);
            }
            else if (isOnLayer && component is BoxCollider { IsRunning: true, IsAlive: true } collider)
            {
                Try(collider, panel);
            }
        }
        foreach (var child in at.Children)
            Visit(child, panel);
    }

    private void Try(BoxCollider collider, DrawOrder.Group panel)
    {
        if (!_ray.TryBringInto(collider.Object, out var local) || !local.Meets(collider.LocalExtent))
            return;
        _all?.Add(collider);
        var order = panel.Of(collider.Object, DepthOf(collider.Object) ?? 0, ++_colliders);
        if (_best is not null && order.CompareTo(_bestOrder) < 0)
            return;
        (_best, _bestOrder) = (collider, order);
    }

    /// <summary>
    /// The depth at which the collider's object is seen. Without anything to see on the object itself it is the lowest one
    /// below: what covers a whole dialog from its root must stay under the dialog's buttons.
    /// </summary>
    private static int? DepthOf(SceneObject at)
    {
        int? depth = null;
        foreach (var component in at.Components)
            if (component is Drawable { IsRunning: true } drawable)
                depth = Math.Max(depth ?? drawable.Depth, drawable.Depth);
        if (depth is not null)
            return depth;
        foreach (var child in at.Children)
            if (child.ActiveInHierarchy && DepthOf(child) is { } below)
                depth = Math.Min(depth ?? below, below);
        return depth;
    }

    private static Vector3 Unproject(Vector2 point, float depth, in Matrix4x4 fromClip)
    {
        var at = Vector4.Transform(new Vector4(point, depth, 1), fromClip);
        return at.AsVector3() / at.W;
    }
}
