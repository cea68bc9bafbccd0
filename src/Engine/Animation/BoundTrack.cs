/*
 * Turns the keys of one track into assignments on a scene object, its widget or a number of one of
 * its components. FindTarget has to run first and keeps what it finds; until then, or once the
 * object is dead, Set does nothing and Value is 0. Remember stores the present value, and Pose
 * blends from it towards the value of the keys before it hands the result to Set.
 */
using System.Numerics;
using K7.Engine.Diagnostics;
using K7.Engine.Scene;
using K7.Engine.Ui;

namespace K7.Engine.Animation;

/// <summary>One track with the object or component that it moves. Posing it is a look at the keys and one assignment.</summary>
internal sealed class BoundTrack(MotionTrack track)
{
    private readonly Property _property = PropertyOf(track.Property);
    private SceneObject? _target;
    private Component? _component;
    private Action<Component, float>? _setNumber;
    private float _before;

    /// <summary>
    /// The order carries meaning: what stands before Active can be blended, what stands before Red
    /// belongs to the object itself, and Red and those after it need a component. A new member has
    /// to go into the right group, since Pose and FindTarget compare by order.
    /// </summary>
    private enum Property : byte
    {
        X, Y, Z, Angle, AngleX, AngleY, Scale, ScaleX, ScaleY, Alpha, Active, Red, Green, Blue, Number,
    }

    /// <summary>Looks for the target unless it is known and still there.</summary>
    public void FindTarget(SceneObject root)
    {
        if (_target is { IsAlive: true } && (_property < Property.Red || _component is { IsAlive: true }))
            return;
        _target = track.Path == "" ? root : root.Find(track.Path);
        // Cleared before the search, so that a failed one leaves no component of an earlier target
        // behind and Set passes over the track.
        _component = null;
        if (_target is null)
            Log.Missing("animated object", $"{root.Path}/{track.Path}");
        else if (_property == Property.Number)
            FindNumber(_target);
        else if (_property >= Property.Red && (_component = _target.GetComponent<Widget>()) is null)
            Log.Missing("animated widget", _target.Path);
    }

    /// <summary>The value as it is now; 0 for a component's number.</summary>
    public float Value => _target is { IsAlive: true } target ? ValueOf(target) : 0;

    public void Remember() => _before = Value;

    public void Pose(float seconds, float share = 1)
    {
        // ValueAt gives 0 for a track without keys, and that would be written to the target.
        if (track.Keys.Length == 0)
            return;
        var value = track.ValueAt(seconds);
        // With 10 remembered, 20 from the keys and a share of 0.25, 12.5 is set. Active, colours
        // and component numbers take the keys' value at once, whatever the share.
        Set(share < 1 && _property < Property.Active ? float.Lerp(_before, value, share) : value);
    }

    public void Set(float value)
    {
        if (_target is not { IsAlive: true } target)
            return;
        switch (_property)
        {
            case Property.X:
                target.LocalPosition = target.LocalPosition with { X = value };
                break;
            case Property.Y:
                target.LocalPosition = target.LocalPosition with { Y = value };
                break;
            case Property.Z:
                target.LocalPosition = target.LocalPosition with { Z = value };
                break;
            case Property.Angle:
                target.LocalAngle = value;
                break;
            case Property.AngleX:
                target.LocalEuler = target.LocalEuler with { X = value };
                break;
            case Property.AngleY:
                target.LocalEuler = target.LocalEuler with { Y = value };
                break;
            case Property.Scale:
                target.LocalScale = new Vector3(value, value, target.LocalScale.Z);
                break;
            case Property.ScaleX:
                target.LocalScale = target.LocalScale with { X = value };
                break;
            case Property.ScaleY:
                target.LocalScale = target.LocalScale with { Y = value };
                break;
            case Property.Alpha:
                target.Alpha = value;
                break;
            case Property.Active:
                // A switch has no values between: with keys of 0 and 1 and a linear ease it turns
                // on halfway.
                target.SetActive(value >= 0.5f);
                break;
            case Property.Number:
                // The setter is there whenever the component is, because FindNumber stores a
                // component only after it got a setter for it.
                if (_component is { IsAlive: true })
                    _setNumber!(_component, value);
                break;
            default:
                if (_component is Widget { IsAlive: true } widget)
                    Tint(widget, value);
                break;
        }
    }

    private float ValueOf(SceneObject target) => _property switch
    {
        Property.X => target.LocalPosition.X,
        Property.Y => target.LocalPosition.Y,
        Property.Z => target.LocalPosition.Z,
        Property.Angle => target.LocalAngle,
        Property.AngleX => target.LocalEuler.X,
        Property.AngleY => target.LocalEuler.Y,
        Property.Scale or Property.ScaleX => target.LocalScale.X,
        Property.ScaleY => target.LocalScale.Y,
        Property.Alpha => target.Alpha,
        Property.Active => target.ActiveSelf ? 1 : 0,
        Property.Red => (_component as Widget)?.Color.R ?? 1,
        Property.Green => (_component as Widget)?.Color.G ?? 1,
        Property.Blue => (_component as Widget)?.Color.B ?? 1,
        _ => 0,
    };

    /// <summary>
    /// Replaces one channel and keeps the others, so that separate tracks for red, green and blue
    /// add up to one colour.
    /// </summary>
    private void Tint(Widget widget, float value) => widget.Color = _property switch
    {
        Property.Red => widget.Color with { R = value },
        Property.Green => widget.Color with { G = value },
        _ => widget.Color with { B = value },
    };

    private void FindNumber(SceneObject target)
    {
        // "Gauge.level" splits into the type "Gauge" and the member "level". Without a dot IndexOf
        // gives -1, so the type is empty, no component matches and the name is logged as missing.
        var dot = track.Property.IndexOf('.');
        var (type, member) = (track.Property[..Math.Max(dot, 0)], track.Property[(dot + 1)..]);
        foreach (var component in target.Components)
        {
            if (!component.IsAlive || !IsNamed(component.GetType(), type))
                continue;
            _setNumber = NumberMembers.SetterOf(component.GetType(), member);
            if (_setNumber is not null)
            {
                _component = component;
                return;
            }
        }
        Log.Missing("animated number", $"{track.Property} on {target.Path}");
    }

    /// <summary>
    /// Climbs the base types, so a track that names a base class also finds a component derived
    /// from it.
    /// </summary>
    private static bool IsNamed(Type? type, string name) =>
        type is not null && (type.Name == name || IsNamed(type.BaseType, name));

    /// <summary>
    /// Case counts here; a name that is not listed is taken for a component's number, which
    /// FindNumber splits.
    /// </summary>
    private static Property PropertyOf(string name) => name switch
    {
        "x" => Property.X,
        "y" => Property.Y,
        "z" => Property.Z,
        "angle" => Property.Angle,
        "angleX" => Property.AngleX,
        "angleY" => Property.AngleY,
        "scale" => Property.Scale,
        "scaleX" => Property.ScaleX,
        "scaleY" => Property.ScaleY,
        "alpha" => Property.Alpha,
        "active" => Property.Active,
        "red" => Property.Red,
        "green" => Property.Green,
        "blue" => Property.Blue,
        _ => Property.Number,
    };
}
