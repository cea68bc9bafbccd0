using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>
/// Plays a staging on objects that it finds by their paths. Times are written in frames, thirty a second, but things move
/// as smoothly as the game runs. Of several sequences that move one object, the one started last wins.
/// </summary>
public sealed class Sequence : Component
{
    public const int FrameRate = 30;
    public const float SecondsPerFrame = 1f / FrameRate;

    /// <summary>The speed by which callers say that they skip.</summary>
    public const float SkipSpeed = 999;

    /// <summary>What moves by itself runs no faster than this, however fast the sequence does.</summary>
    private const float MaxPace = 8;

    [Authored] private int _length;
    [Authored] private bool _loop;

    /// <summary>The frame to which a loop goes back.</summary>
    [Authored] private int _loopFrom;

    [Authored] private bool _playOnStart;
    [Authored] private float _defaultSpeed = 1;
    [Authored] private SequenceContainer[] _containers = [];

    private SequenceTimeline[]? _timelines;
    private Moment[] _moments = [];
    private SequenceEvent[] _events = [];
    private GameStopwatch _stopwatch = new();
    private float? _speed;
    private double _lastReading;
    private double _frame;
    private int _nextMoment;
    private int _runs;
    private int _playedIn;
    private bool _isEnding;

    /// <summary>Raised at the first update that finds the sequence at its end; never by <see cref="Stop"/> or a loop.</summary>
    public event Action<Sequence>? Finished;

    /// <summary>In frames.</summary>
    public int Length => _length;

    public int CurrentFrame => (int)_frame;

    public float CurrentTime => (float)(_frame / FrameRate);

    public bool Loop
    {
        get => _loop;
        set => _loop = value;
    }

    public bool PlayOnStart
    {
        get => _playOnStart;
        set => _playOnStart = value;
    }

    public float DefaultSpeed => _defaultSpeed;

    /// <summary>Stays as it is set, also for later runs.</summary>
    public float Speed
    {
        get => _speed ?? _defaultSpeed;
        set => _speed = Math.Max(0, value);
    }

    public bool IsPlaying { get; private set; }

    public bool IsPaused { get; private set; }

    public bool IsFinished { get; private set; }

    /// <summary>Whether the events that are told just now are passed by a jump, and not played.</summary>
    public bool IsJumping { get; private set; }

    /// <summary>The timelines of all containers.</summary>
    public IReadOnlyList<SequenceTimeline> Timelines => AllTimelines;

    private SequenceTimeline[] AllTimelines => _timelines ??= Gather();

    /// <summary>
    /// Plays from a frame and shows it at once. From <see cref="Length"/> it is the skip: the end is told at the next update.
    /// </summary>
    public void Play(int frame = 0) => Play(new GameStopwatch(), frame);

    /// <summary>The same on a stopwatch that other sequences share, so that they run in step.</summary>
    public void Play(GameStopwatch stopwatch, int frame = 0)
    {
        frame = Math.Clamp(frame, 0, _length);
        // A run that goes on further ahead keeps what has happened so far.
        if (!IsPlaying && !IsPaused || frame < _frame || frame == 0)
            Restart();
        var wasPaused = IsPaused;
        _runs++;
        _stopwatch = stopwatch;
        stopwatch.Start();
        (_lastReading, _playedIn) = (stopwatch.Seconds, World.Current.Time.FrameCount);
        (IsPlaying, IsPaused, IsFinished, _isEnding) = (true, false, false, frame == _length);
        // Whoever comes back from rest takes the last place in the frame.
        IsResting = true;
        IsResting = false;
        IsJumping = frame > _frame;
        MoveTo(frame);
        IsJumping = false;
        if (wasPaused)
            TellTriggered(static e => e.OnResume());
    }

    public void Pause()
    {
        if (!IsPlaying)
            return;
        (IsPlaying, IsPaused) = (false, true);
        SetPace();
        TellTriggered(static e => e.OnPause());
    }

    public void Resume()
    {
        if (!IsPaused)
            return;
        (IsPlaying, IsPaused, _lastReading) = (true, false, _stopwatch.Seconds);
        SetPace();
        TellTriggered(static e => e.OnResume());
    }

    /// <summary>Things stay where they are; sounds end and balloons go. Nobody is told.</summary>
    public void Stop()
    {
        _runs++;
        (IsPlaying, IsPaused) = (false, false);
        TellTriggered(static e => e.OnStop());
        Rewind(0);
        LetGo();
    }

    /// <summary>Stops, and is as it was before it ever played. The listeners stay.</summary>
    public void Reset()
    {
        Stop();
        (IsFinished, _speed) = (false, null);
    }

    public void ClearFinished() => Finished = null;

    public void RaiseFinished() => Finished?.Invoke(this);

    /// <summary>Hands every timeline of an owner path to the object. Without one they keep their owner.</summary>
    public void ReplaceOwner(string ownerPath, SceneObject? owner)
    {
        if (owner is null)
            return;
        foreach (var timeline in AllTimelines)
            timeline.Replace(ownerPath, owner);
    }

    /// <summary>Rewrites a part of all owner paths. Where the new path names an object, that becomes the owner.</summary>
    public void ReplaceInOwnerPaths(string oldValue, string newValue)
    {
        foreach (var path in AllTimelines.Select(timeline => timeline.OwnerPath).Distinct().ToArray())
            ReplaceOwner(path, ScenePath.Find(path.Replace(oldValue, newValue, StringComparison.Ordinal), Object));
    }

    protected override void Begin()
    {
        if (_playOnStart && _runs == 0)
            Play();
    }

    protected override void Tick()
    {
        if (!IsPlaying || _playedIn == World.Current.Time.FrameCount)
            return;
        var (reading, run) = (_stopwatch.Seconds, _runs);
        var frame = _frame + (reading - _lastReading) * Speed * FrameRate;
        _lastReading = reading;
        MoveTo(Math.Min(frame, _length));
        if (frame < _length || run != _runs)
            return;
        if (_loop && !_isEnding && _loopFrom < _length)
        {
            // What outlasts the end would otherwise be there twice in the next round.
            foreach (var e in _events)
                if (e.Start >= _loopFrom && e is { HasTriggered: true, HasFinished: false })
                    e.OnStop();
            Rewind(_loopFrom);
            MoveTo(_loopFrom + (frame - _length) % (_length - _loopFrom));
            return;
        }
        (IsPlaying, IsPaused, IsFinished) = (false, false, true);
        LetGo();
        RaiseFinished();
    }

    protected override void Hidden()
    {
        if (IsPlaying || IsPaused)
            Stop();
    }

    private SequenceTimeline[] Gather()
    {
        var timelines = _containers.SelectMany(container => container.Timelines).ToArray();
        foreach (var timeline in timelines)
            foreach (var e in timeline.Events)
                e.Join(this, timeline);
        _events = [.. timelines.SelectMany(timeline => timeline.Events)];
        // Within a frame what ends makes room for what begins; an event of no length begins first, of course.
        _moments =
        [
            .. _events.SelectMany(e => new Moment[] { new(e.Start, false, e), new(Math.Max(e.Start, e.End), true, e) })
                .OrderBy(moment => moment.Frame)
                .ThenBy(moment => !moment.IsEnd ? 1 : moment.Event.End > moment.Event.Start ? 0 : 2),
        ];
        return timelines;
    }

    private void Restart()
    {
        var timelines = AllTimelines;
        // What a finished run left ringing may ring out.
        foreach (var e in _events)
            if (e.HasTriggered && (!IsFinished || !e.HasFinished))
                e.OnStop();
        IsPaused = false;
        Rewind(0);
        foreach (var timeline in timelines)
            timeline.Prepare(this);
        foreach (var e in _events)
            e.OnInit();
    }

    /// <summary>The events from the frame on will happen again.</summary>
    private void Rewind(int frame)
    {
        _frame = frame;
        _nextMoment = 0;
        while (_nextMoment < _moments.Length && _moments[_nextMoment].Frame < frame)
            _nextMoment++;
        foreach (var e in _events)
            if (e.Start >= frame)
                e.HasTriggered = e.HasFinished = false;
    }

    private void MoveTo(double frame)
    {
        _frame = frame;
        var run = _runs;
        // Events find things in their places, and what they move is posed in its new place.
        Pose();
        var first = _nextMoment;
        while (run == _runs && _nextMoment < _moments.Length && _moments[_nextMoment].Frame <= frame)
            Tell(_moments[_nextMoment++]);
        if (run != _runs)
            return;
        if (_nextMoment != first)
            Pose();
        foreach (var e in _events)
            if (e is { HasTriggered: true, HasFinished: false })
                e.OnUpdate(TimeSince(e));
        SetPace();
    }

    private void Tell(Moment moment)
    {
        var e = moment.Event;
        if (moment.IsEnd ? e.HasFinished : e.HasTriggered)
            return;
        if (moment.IsEnd)
        {
            e.HasFinished = true;
            e.OnFinish();
        }
        else
        {
            e.HasTriggered = true;
            e.OnTrigger(TimeSince(e));
        }
    }

    private float TimeSince(SequenceEvent e) => (float)((_frame - e.Start) / FrameRate);

    private void Pose()
    {
        foreach (var timeline in AllTimelines)
            timeline.Pose(_frame / FrameRate);
    }

    private void SetPace()
    {
        foreach (var timeline in AllTimelines)
            timeline.SetPace(IsPlaying ? Math.Min(Speed, MaxPace) : 0);
    }

    private void LetGo()
    {
        foreach (var timeline in AllTimelines)
            timeline.Release();
    }

    private void TellTriggered(Action<SequenceEvent> tell)
    {
        foreach (var e in _events)
            if (e.HasTriggered)
                tell(e);
    }

    private readonly record struct Moment(int Frame, bool IsEnd, SequenceEvent Event);
}
