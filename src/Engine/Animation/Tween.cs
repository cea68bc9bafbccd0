using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Ui;

namespace K7.Engine.Animation;

/// <summary>
/// Takes one thing of an object from where it is to somewhere else: <c>Tween.Move(card, place, 0.3f).With(Ease.Out)</c>.
/// A new tween of the same kind replaces the one that runs. It stands still while its object is hidden, and what is over
/// costs nothing and is used again.
/// </summary>
public sealed class Tween : Component
{
    private Kind _kind;
    private Widget? _widget;
    private Action? _finished;
    private Vector4 _from;
    private Vector4 _to;
    private float _seconds;
    private float _delay;
    private float _time;
    private float _speed;
    private Vector3[]? _path;
    private Way _way;
    private Ease _ease;
    private bool _isUnderWay;
    private int _drawnBefore;

    private enum Kind : byte { Nothing, Position, Scale, Euler, Color }

    private enum Way : byte { To, From, Punch, Shake }

    public bool IsPlaying => _kind != Kind.Nothing && IsRunning;

    public static Tween Move(SceneObject target, Vector3 to, float seconds) =>
        Start(target, Kind.Position, new Vector4(to, 0), seconds);

    public static Tween Scale(SceneObject target, Vector3 to, float seconds) =>
        Start(target, Kind.Scale, new Vector4(to, 0), seconds);

    /// <summary>Turns to angles in degrees about the three axes; 720 are two turns.</summary>
    public static Tween Rotate(SceneObject target, Vector3 to, float seconds) =>
        Start(target, Kind.Euler, new Vector4(to, 0), seconds);

    /// <summary>
    /// Moves in a curve through the points, from the first one on. Towards a single point it starts where it is.
    /// </summary>
    public static Tween Along(SceneObject target, Vector3[] path, float seconds)
    {
        var tween = Move(target, path[^1], seconds);
        tween._path = path.Length > 1 ? path : null;
        return tween;
    }

    public static Tween Tint(Widget target, Color to, float seconds)
    {
        var tween = Start(target.Object, Kind.Color, new Vector4(to.R, to.G, to.B, to.A), seconds);
        tween._widget = target;
        return tween;
    }

    public Tween With(Ease ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>The other way round: it jumps to the given value now, and comes back to the one it had.</summary>
    public Tween From()
    {
        (_way, _from, _to) = (Way.From, _to, Current);
        Set(_from);
        return this;
    }

    /// <summary>The given value is how far it swings out, ever less, about the one it has.</summary>
    public Tween Punching()
    {
        _way = Way.Punch;
        return this;
    }

    /// <summary>The given value is how far it trembles, ever less, about the one it has.</summary>
    public Tween Shaking()
    {
        _way = Way.Shake;
        return this;
    }

    /// <summary>Takes as long as its way needs at so many units a second, whatever seconds it was given.</summary>
    public Tween AtSpeed(float speed)
    {
        _speed = speed;
        return this;
    }

    /// <summary>Waits first; the way starts from where the object is by then.</summary>
    public Tween After(float seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <summary>Called once at the end, unless the tween is stopped or replaced before. It may start the next one.</summary>
    public Tween Then(Action finished)
    {
        _finished = finished;
        return this;
    }

    /// <summary>Leaves everything as it is by now and calls nobody.</summary>
    public void Stop()
    {
        _kind = Kind.Nothing;
        (_widget, _finished) = (null, null);
        IsResting = true;
    }

    /// <summary>Stops every tween of the object.</summary>
    public static void StopAll(SceneObject target)
    {
        foreach (var component in target.Components)
            if (component is Tween tween)
                tween.Stop();
    }

    public static void StopScale(SceneObject target) => Find(target, Kind.Scale)?.Stop();

    protected override void Animate()
    {
        var time = World.Current.Time;
        if (_drawnBefore == time.DrawnFrameCount)
            return;
        _time += time.Delta;
        if (_time < _delay)
            return;
        if (!_isUnderWay)
        {
            _isUnderWay = true;
            if (_way != Way.From)
                _from = Current;
            if (_speed > 0)
                _seconds = Distance / _speed;
        }
        var part = _seconds > 0 ? (_time - _delay) / _seconds : 1;
        if (part < 1)
        {
            Set(At(part));
            return;
        }
        Set(IsSwinging ? _from : _to);
        var finished = _finished;
        Stop();
        finished?.Invoke();
    }

    private static Tween Start(SceneObject target, Kind kind, Vector4 to, float seconds)
    {
        var tween = Find(target, kind) ?? target.AddComponent<Tween>();
        // A swing that is cut short would leave the object beside its place.
        if (tween is { IsPlaying: true, IsSwinging: true, _isUnderWay: true })
            tween.Set(tween._from);
        tween.Stop();
        (tween._way, tween._path, tween._speed) = (Way.To, null, 0);
        tween._kind = kind;
        tween._to = to;
        tween._seconds = seconds;
        tween._delay = tween._time = 0;
        tween._ease = Ease.Linear;
        tween._isUnderWay = false;
        tween._drawnBefore = World.Current.Time.DrawnFrameCount;
        tween.IsResting = false;
        return tween;
    }

    /// <summary>The tween to replace, or one that is over.</summary>
    private static Tween? Find(SceneObject target, Kind kind)
    {
        Tween? free = null;
        foreach (var component in target.Components)
        {
            if (component is not Tween { IsAlive: true } tween)
                continue;
            if (tween._kind == kind)
                return tween;
            if (tween._kind == Kind.Nothing)
                free = tween;
        }
        return free;
    }

    private bool IsSwinging => _way is Way.Punch or Way.Shake;

    private float Distance => _path?.Zip(_path[1..], Vector3.Distance).Sum() ?? Vector4.Distance(_from, _to);

    private Vector4 At(float part) => _way switch
    {
        Way.Punch => _from + _to * Easing.Punch(1, part),
        // Beats that never meet look like chance, and are the same at every frame rate.
        Way.Shake => _from + _to * (1 - part) * Vector4.Sin(new Vector4(71, 89, 59, 0) * (_time - _delay)),
        _ when _path is not null => new Vector4(OnPath(_path, _ease.At(part)), 0),
        _ => _from + (_to - _from) * _ease.At(part),
    };

    /// <summary>A Catmull-Rom curve, with the same time from each point to the next.</summary>
    private static Vector3 OnPath(Vector3[] path, float done)
    {
        var i = Math.Clamp((int)(done * (path.Length - 1)), 0, path.Length - 2);
        var t = done * (path.Length - 1) - i;
        var (b, c) = (path[i], path[i + 1]);
        var (a, d) = (i > 0 ? path[i - 1] : 2 * b - c, i + 2 < path.Length ? path[i + 2] : 2 * c - b);
        return b + t / 2 * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }

    private Vector4 Current => _kind switch
    {
        Kind.Position => new Vector4(Object.LocalPosition, 0),
        Kind.Scale => new Vector4(Object.LocalScale, 0),
        Kind.Euler => new Vector4(Object.LocalEuler, 0),
        _ => _widget is { Color: var color } ? new Vector4(color.R, color.G, color.B, color.A) : default,
    };

    private void Set(Vector4 value)
    {
        switch (_kind)
        {
            case Kind.Position:
                Object.LocalPosition = value.AsVector3();
                break;
            case Kind.Scale:
                Object.LocalScale = value.AsVector3();
                break;
            case Kind.Euler:
                Object.LocalEuler = value.AsVector3();
                break;
            case Kind.Color:
                if (_widget is { IsAlive: true })
                    _widget.Color = new Color(value.X, value.Y, value.Z, value.W);
                break;
        }
    }
}
