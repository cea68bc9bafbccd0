using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// Draws the child of its object that is nearest to the middle of the scroll view there, whenever the player lets go.
/// </summary>
public sealed class UICenterOnChild : Component
{
    [Authored] public float springStrength = 8;

    /// <summary>Runs once, before the first child is centred: the place to put the children where they belong.</summary>
    public Action? onStart;

    /// <summary>Told the child that comes to the middle.</summary>
    public Action<SceneObject>? onCenter;

    /// <summary>Told when the view has come to rest on it, or was there already.</summary>
    public Action? onFinished;

    private ScrollView? m_scrollView;
    private SceneObject? m_lastTarget;
    private bool m_saveLastTarget;
    private bool m_hasStarted;

    /// <summary>
    /// Whether the view comes back to the last child when it is shown again, or takes the one that is nearest then.
    /// </summary>
    public void SetSaveLastTarget(bool save) => m_saveLastTarget = save;

    /// <summary>Brings a child to the middle.</summary>
    public void CenterOn(SceneObject target, bool immediate = false)
    {
        m_lastTarget = target;
        onCenter?.Invoke(target);
        if (View is { } view)
            view.Spring(view.Panel.ClipCenter - PlaceOf(target, view), springStrength, immediate, onFinished);
        else
            onFinished?.Invoke();
    }

    /// <summary>Brings the nearest child to the middle.</summary>
    public void Recenter()
    {
        // Where the view would come to rest by itself decides, so that a flick goes on.
        if (View is { } view && Nearest(view.Panel.ClipCenter - view.Momentum * view.movement, default) is { } nearest)
            CenterOn(nearest);
    }

    protected override void Begin()
    {
        if (View is { } view)
        {
            view.DragEnded += RecenterIfShown;
            view.Wheel = Turn;
        }
        onStart?.Invoke();
        m_hasStarted = true;
        if (!Alive(m_lastTarget))
            Recenter();
    }

    protected override void Shown()
    {
        if (!m_hasStarted)
            return;
        if (m_saveLastTarget && Alive(m_lastTarget))
            CenterOn(m_lastTarget, true);
        else
            Recenter();
    }

    private ScrollView? View => m_scrollView ??= Object.GetComponentInSelfOrParent<ScrollView>();

    private void RecenterIfShown()
    {
        if (IsRunning)
            Recenter();
    }

    /// <summary>A notch of the wheel goes to the next child.</summary>
    private void Turn(float notches)
    {
        if (!IsRunning || InputRouter.Current.State.WheelSteps == 0 || View is not { } view || !Alive(m_lastTarget))
            return;
        var forward = view.IsVertical ? -Vector2.UnitY : Vector2.UnitX;
        if (Nearest(PlaceOf(m_lastTarget, view), notches > 0 ? -forward : forward) is { } next)
            CenterOn(next);
    }

    /// <param name="direction">Only children that lie this way count; all without one.</param>
    private SceneObject? Nearest(Vector2 place, Vector2 direction)
    {
        SceneObject? nearest = null;
        var distance = float.MaxValue;
        foreach (var child in Object.Children)
        {
            if (!child.IsAlive || !child.ActiveSelf)
                continue;
            var way = PlaceOf(child, View!) - place;
            if (way.Length() >= distance || direction != default && Vector2.Dot(way, direction) < 1)
                continue;
            (nearest, distance) = (child, way.Length());
        }
        return nearest;
    }

    private static Vector2 PlaceOf(SceneObject child, ScrollView view) => child.MatrixWithin(view.Object).Translation.AsVector2();
}
