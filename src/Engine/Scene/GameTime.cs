using System.Diagnostics;

namespace K7.Engine.Scene;

/// <summary>
/// The times of the running frame. Only the world moves them on, by what the platform or a test hands it, so that a
/// flow of minutes can be stepped in milliseconds.
/// </summary>
public sealed class GameTime
{
    private readonly Stopwatch _stopwatch = Stopwatch.StartNew();
    private double _fixedRest;

    /// <summary>Seconds of game time, which <see cref="Scale"/> stretches and a pause stops.</summary>
    public double Time { get; private set; }

    /// <summary>Seconds since the start as the frames counted them, whatever the scale. A pause stops these, too.</summary>
    public double UnscaledTime { get; private set; }

    public double FixedTime { get; private set; }

    public float Delta { get; private set; }

    public float UnscaledDelta { get; private set; }

    /// <summary>The last deltas averaged, for displays that must not tremble.</summary>
    public float SmoothDelta { get; private set; }

    public float Scale { get; set; } = 1;

    public float FixedDelta { get; set; } = 0.02f;

    /// <summary>A frame that took longer counts as this long, so that nothing jumps after a hitch.</summary>
    public float MaximumDelta { get; set; } = 1f / 3;

    public int FrameCount { get; private set; }

    /// <summary>
    /// Frames that were drawn: within a frame one less than <see cref="FrameCount"/> until its drawing is done.
    /// </summary>
    public int DrawnFrameCount { get; internal set; }

    public bool IsInFixedStep { get; private set; }

    /// <summary>Seconds on the real clock since the world was made.</summary>
    public double RealSinceStart => _stopwatch.Elapsed.TotalSeconds;

    internal void Advance(double seconds)
    {
        FrameCount++;
        UnscaledDelta = (float)seconds;
        UnscaledTime += seconds;
        Delta = (float)Math.Min(seconds, MaximumDelta) * Scale;
        Time += Delta;
        SmoothDelta = SmoothDelta == 0 ? Delta : SmoothDelta + (Delta - SmoothDelta) * 0.2f;
        _fixedRest += Delta;
    }

    /// <summary>True as often as fixed steps are due in this frame.</summary>
    internal bool NextFixedStep()
    {
        IsInFixedStep = _fixedRest >= FixedDelta && FixedDelta > 0;
        if (!IsInFixedStep)
            return false;
        _fixedRest -= FixedDelta;
        FixedTime += FixedDelta;
        return true;
    }
}
