namespace K7.Engine.Scene;

/// <summary>
/// A stopwatch on the frames' own time: it reads the same all through a frame, however fast frames are stepped.
/// </summary>
public sealed class GameStopwatch
{
    private double _before;
    private double _startedAt;

    public bool IsRunning { get; private set; }

    public double Seconds => IsRunning ? _before + (Now - _startedAt) : _before;

    public long ElapsedMilliseconds => (long)(Seconds * 1000);

    private static double Now => World.Current.Time.UnscaledTime;

    /// <summary>Goes on from its reading; one that runs keeps running.</summary>
    public void Start()
    {
        if (!IsRunning)
            (_startedAt, IsRunning) = (Now, true);
    }

    public void Stop() => (_before, IsRunning) = (Seconds, false);
}
