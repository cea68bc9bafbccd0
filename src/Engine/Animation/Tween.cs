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
    private Action<float>? _setNumber;
    private Action? _finished;
    private Vector4 _from;
    private Vector4 _to;
    private float _seconds;
    private float _delay;
    private float _time;
    private Ease _ease;
    private TweenLoop _loop;
    private bool _isInRealTime;
    private bool _isUnderWay;
    private int _drawnBefore;

    private enum Kind : byte { Nothing, Position, Scale, Angle, Alpha, Color, Number }

    public bool IsPlaying => _kind != Kind.Nothing && IsRunning;

    public static Tween Move(SceneObject target, Vector3 to, float seconds) => Start(target, Kind.Position, new Vector4(to, 0), seconds);

    public static Tween Scale(SceneObject target, Vector3 to, float seconds) => Start(target, Kind.Scale, new Vector4(to, 0), seconds);

    /// <summary>Turns to an angle in degrees against the clock; 720 are two turns.</summary>
    public static Tween Turn(SceneObject target, float to, float seconds) => Start(target, Kind.Angle, new Vector4(to), seconds);

    /// <summary>Fades the object and all below it.</summary>
    public static Tween Fade(SceneObject target, float to, float seconds) => Start(target, Kind.Alpha, new Vector4(to), seconds);

    public static Tween Tint(Widget target, Color to, float seconds)
    {
        var tween = Start(target.Object, Kind.Color, new Vector4(to.R, to.G, to.B, to.A), seconds);
        tween._widget = target;
        return tween;
    }

    /// <summary>Hands over any number on its way, every frame, for as long as the object is there. Several may run side by side.</summary>
    public static Tween Count(SceneObject owner, float from, float to, float seconds, Action<float> setNumber)
    {
        var tween = Start(owner, Kind.Number, new Vector4(to), seconds);
        tween._from = new Vector4(from);
        tween._setNumber = setNumber;
        return tween;
    }

    public Tween With(Ease ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>Waits first; the way starts from where the object is by then.</summary>
    public Tween After(float seconds)
    {
        _delay = seconds;
        return this;
    }

    public Tween Looping(TweenLoop loop)
    {
        _loop = loop;
        return this;
    }

    /// <summary>Goes on at its pace whatever the scale of game time.</summary>
    public Tween InRealTime()
    {
        _isInRealTime = true;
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
        (_widget, _setNumber, _finished) = (null, null, null);
        IsResting = true;
    }

    /// <summary>Stops every tween of the object.</summary>
    public static void StopAll(SceneObject target)
    {
        foreach (var component in target.Components)
            if (component is Tween tween)
                tween.Stop();
    }

    protected override void Animate()
    {
        var time = World.Current.Time;
        if (_drawnBefore == time.DrawnFrameCount)
            return;
        _time += _isInRealTime ? Math.Min(time.UnscaledDelta, time.MaximumDelta) : time.Delta;
        if (_time < _delay)
            return;
        if (!_isUnderWay)
        {
            _isUnderWay = true;
            if (_kind != Kind.Number)
                _from = Current;
        }
        var part = _seconds > 0 ? (_time - _delay) / _seconds : 1;
        var isOver = _loop == TweenLoop.Once && part >= 1;
        var round = MathF.Floor(part);
        part = isOver ? 1 : part - round;
        if (_loop == TweenLoop.PingPong && (int)round % 2 == 1)
            part = 1 - part;
        Set(isOver ? _to : _from + (_to - _from) * _ease.At(part));
        if (!isOver || _drawnBefore == time.DrawnFrameCount)
            return; // the second: whoever took the number has started this tween anew
        var finished = _finished;
        Stop();
        finished?.Invoke();
    }

    private static Tween Start(SceneObject target, Kind kind, Vector4 to, float seconds)
    {
        var tween = Find(target, kind) ?? target.AddComponent<Tween>();
        tween.Stop();
        tween._kind = kind;
        tween._to = to;
        tween._seconds = seconds;
        tween._delay = tween._time = 0;
        tween._ease = Ease.Linear;
        tween._loop = TweenLoop.Once;
        tween._isInRealTime = tween._isUnderWay = false;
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
            if (tween._kind == kind && kind != Kind.Number)
                return tween;
            if (tween._kind == Kind.Nothing)
                free = tween;
        }
        return free;
    }

    private Vector4 Current => _kind switch
    {
        Kind.Position => new Vector4(Object.LocalPosition, 0),
        Kind.Scale => new Vector4(Object.LocalScale, 0),
        Kind.Angle => new Vector4(Object.LocalAngle),
        Kind.Alpha => new Vector4(Object.Alpha),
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
            case Kind.Angle:
                Object.LocalAngle = value.X;
                break;
            case Kind.Alpha:
                Object.Alpha = value.X;
                break;
            case Kind.Color:
                if (_widget is { IsAlive: true })
                    _widget.Color = new Color(value.X, value.Y, value.Z, value.W);
                break;
            default:
                _setNumber!(value.X);
                break;
        }
    }
}
