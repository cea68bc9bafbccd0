using K7.Engine.Diagnostics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Animation;

/// <summary>
/// Plays the named motions of a set on its object and what is below it. The first one plays by itself when the object
/// comes alive. A motion that is over leaves its last pose and costs nothing more; so does one that was frozen. State
/// and pose survive when the object is hidden.
/// </summary>
public sealed class Animator : Component
{
    [Authored] private MotionSet? _motions;
    [Authored] private float _blend;
    private Dictionary<Motion, BoundMotion>? _bound;
    private BoundMotion? _current;
    private float _weight = 1;
    private double _time;
    private double _overrun;
    private float _sinceStart;
    private float _blending;
    private bool _isHeld;
    private int _drawnBefore;
    private int _plays;

    public MotionSet? MotionSet
    {
        get => _motions;
        set
        {
            if (_motions == value)
                return;
            _motions = value;
            _bound = null;
            _current = null;
            CurrentName = "";
            if (IsRunning)
                PlayFirst();
        }
    }

    /// <summary>The name by which the current motion was played, even when the set has none of that name.</summary>
    public string CurrentName { get; private set; } = "";

    public int CurrentHash => HashOf(CurrentName);

    /// <summary>The current motion's length in seconds; a missing one has none.</summary>
    public float Length => _current?.Motion.Length ?? 0;

    public bool Loops => _current is { Motion: { Loops: true, Length: > 0 } };

    /// <summary>
    /// The place in the current motion, 0 at its start and 1 at its end. In a loop it counts on: 2.5 is the middle of the
    /// third round. It moves on once the first pose was drawn.
    /// </summary>
    public double NormalizedTime => _time;

    /// <summary>
    /// The seconds that a new motion takes to take over from whatever pose there is: figures go from one act to another, and
    /// nothing jumps. Numbers of components change at once, and so does all as the object comes alive: nobody has seen a pose yet.
    /// </summary>
    public float Blend
    {
        get => _blend;
        set => _blend = value;
    }

    /// <summary>How many times as fast as written.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>
    /// At 0 the motion stands still and keeps its pose, until the next one is played. One that has reached its end still
    /// leads to the motion that follows it.
    /// </summary>
    public float Weight
    {
        get => _weight;
        set
        {
            _weight = value;
            IsResting = _isHeld || IsOver || value <= 0 && !IsAtEnd;
        }
    }

    private bool IsAtEnd => _time >= 1 && !Loops;

    private bool IsBlended => _sinceStart >= _blending;

    private bool IsOver => IsAtEnd && _current?.Next is null && IsBlended;

    /// <summary>
    /// Plays a motion from a normalised time, and puts its first pose on at once. One that the set lacks is said once and
    /// is over on the next frame, so that nobody waits for it in vain.
    /// </summary>
    /// <param name="blend">The seconds that it takes to take over, this once, in place of <see cref="Blend"/>; 0 jumps.</param>
    public void Play(string name, double from = 0, float? blend = null) => Start(Find(name), name, from, blend);

    /// <summary>
    /// Puts on the pose that a motion has after so many seconds, through its rounds and the motions that follow it, and
    /// holds it until <see cref="Release"/> or the next play. The same time gives the same pose, whatever came before.
    /// Events are told for the way since the last pose, if that was an earlier one of the same motion.
    /// </summary>
    /// <param name="share">Below 1 the rest is the pose that there is: pose one motion, then another, for a cross-fade.</param>
    /// <param name="set">Where the motion is from, if not from the animator's own set.</param>
    public void PoseAt(string name, double seconds, float share = 1, MotionSet? set = null)
    {
        var motion = Find(name, set);
        var bound = motion is null ? null : Bind(motion, set);
        while (bound is { Next: { } next, Motion: { Loops: false, Length: > 0 } over } && seconds >= over.Length)
        {
            seconds -= over.Length;
            (bound, name) = (Bind(next, set), next.Name);
        }
        var from = _isHeld && bound == _current ? _time : double.MaxValue;
        (_current, CurrentName, _isHeld, IsResting) = (bound, name, true, true);
        (_sinceStart, _blending, _overrun, _weight) = (0, 0, 0, 1);
        _time = Length <= 0 ? 1 : Loops ? Math.Max(0, seconds / Length) : Math.Clamp(seconds / Length, 0, 1);
        if (bound is null)
            return;
        if (share < 1)
            bound.Remember();
        bound.Pose(Seconds, share);
        TellEvents(bound, from);
    }

    /// <summary>A motion that was posed goes on by itself from there.</summary>
    public void Release()
    {
        if (_isHeld)
            _isHeld = IsResting = false;
    }

    /// <summary>The same by the hash of the name.</summary>
    public void Play(int hash, double from = 0)
    {
        if (_motions?.Find(hash) is { } motion)
            Start(motion, motion.Name, from);
        else
            Play($"#{hash}", from);
    }

    /// <summary>A number for a motion's name, the same in every run.</summary>
    public static int HashOf(string name)
    {
        var hash = 2166136261;
        foreach (var c in name)
            hash = (hash ^ c) * 16777619;
        return (int)hash;
    }

    protected override void Shown()
    {
        if (CurrentName == "")
            PlayFirst(blend: 0);
    }

    protected override void Animate()
    {
        var time = World.Current.Time;
        // The first pose is drawn before anything moves on.
        if (_drawnBefore == time.DrawnFrameCount)
            return;
        var seconds = time.Delta * (double)Speed * Object.WorldPace;
        _sinceStart += (float)seconds;
        if (IsAtEnd)
        {
            // The end has been there for a frame, for all to see.
            if (_current?.Next is not { } next)
            {
                IsResting = IsBlended;
                Pose();
                return;
            }
            seconds += _overrun;
            Start(next, next.Name, 0);
        }
        Advance(seconds);
    }

    private void PlayFirst(float? blend = null)
    {
        if (_motions is { Motions: [var first, ..] })
            Start(first, first.Name, 0, blend);
    }

    private Motion? Find(string name, MotionSet? set = null)
    {
        set ??= _motions;
        var motion = set?.Find(name);
        if (motion is null)
            Log.Missing("motion", set is null ? $"{name}, for {Object.Path} without motions" : $"{name} in {set.Name}");
        return motion;
    }

    private void Start(Motion? motion, string name, double from, float? blend = null)
    {
        _isHeld = false;
        _blending = blend ?? _blend;
        CurrentName = name;
        _current = motion is null ? null : Bind(motion);
        _time = Loops ? from : Math.Clamp(from, 0, 1);
        _overrun = 0;
        _sinceStart = 0;
        if (_blending > 0)
            _current?.Remember();
        _drawnBefore = World.Current.Time.DrawnFrameCount;
        _plays++;
        _weight = 1;
        IsResting = false;
        Pose();
    }

    private void Advance(double seconds)
    {
        if (_current is not { Motion: { Length: > 0 } motion })
        {
            _time = 1;
            Pose();
            _current?.TellEvents(this, 0, 0, isEnd: true);
        }
        else
        {
            var from = _time;
            _time += seconds / motion.Length;
            if (!motion.Loops && _time >= 1)
            {
                _overrun = (_time - 1) * motion.Length;
                _time = 1;
            }
            Pose();
            TellEvents(_current, from);
        }
        if (IsOver)
            IsResting = true;
    }

    private float Seconds => (float)(Loops ? _time - Math.Floor(_time) : _time) * Length;

    private void Pose() => _current?.Pose(Seconds, IsBlended ? 1 : Ease.InOut.At(_sinceStart / _blending));

    private void TellEvents(BoundMotion current, double from)
    {
        if (current.Motion.Events.Length == 0)
            return;
        var (plays, to, length) = (_plays, _time, current.Motion.Length);
        // Round after round; a receiver that plays another motion ends the telling.
        while (from < to && plays == _plays && IsAlive)
        {
            var round = Math.Floor(from);
            var until = Math.Min(to, round + 1);
            current.TellEvents(this, (float)(from - round) * length, (float)(until - round) * length, isEnd: until == round + 1);
            from = until;
        }
    }

    private BoundMotion Bind(Motion motion, MotionSet? set = null)
    {
        _bound ??= new Dictionary<Motion, BoundMotion>(ReferenceEqualityComparer.Instance);
        if (!_bound.TryGetValue(motion, out var bound))
            _bound[motion] = bound = new BoundMotion(motion, set ?? _motions!);
        bound.FindTargets(Object);
        return bound;
    }
}
