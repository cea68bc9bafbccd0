using System.Numerics;
using K7.Engine.Scene;

namespace K7.Engine.Animation;

/// <summary>
/// Draws an object to a place, quick at first and then settling, at the same pace at every frame rate and whatever the
/// scale of game time. It ends exactly on the place. There is one on an object, and a new target replaces the old one.
/// </summary>
public sealed class PositionSpring : Component
{
    private Vector3 _target;
    private float _strength;
    private float _nearEnough;
    private Action? _moved;
    private Action? _finished;

    public PositionSpring() => IsResting = true;

    public bool IsMoving => !IsResting && IsRunning;

    /// <param name="moved">Called after every step, the last one included.</param>
    /// <param name="finished">Called once on arrival, unless the spring is stopped or replaced before.</param>
    public static PositionSpring Begin(
        SceneObject mover, Vector3 target, float strength, Action? moved, Action? finished = null)
    {
        var spring = mover.GetOrAddComponent<PositionSpring>();
        spring._target = target;
        spring._strength = strength;
        spring._nearEnough = Math.Max(0.05f, Vector3.Distance(mover.LocalPosition, target) * 0.001f);
        spring._moved = moved;
        spring._finished = finished;
        spring.IsResting = false;
        return spring;
    }

    /// <summary>Leaves the object where it is and calls nobody.</summary>
    public void Stop()
    {
        (_moved, _finished) = (null, null);
        IsResting = true;
    }

    protected override void Animate()
    {
        var next = Damping.Approach(Object.LocalPosition, _target, _strength, World.Current.Time.UnscaledDelta);
        var isThere = Vector3.Distance(next, _target) <= _nearEnough;
        Object.LocalPosition = isThere ? _target : next;
        var (moved, finished) = (_moved, _finished);
        if (isThere)
            Stop();
        moved?.Invoke();
        if (isThere)
            finished?.Invoke();
    }
}
