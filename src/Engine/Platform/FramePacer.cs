using System.Diagnostics;
using Raylib_cs;

namespace K7.Engine.Platform;

/// <summary>
/// Holds a steady frame rate. Frames are due at fixed distances, so that one that came late doesn't delay the next. It
/// sleeps in short naps and lets the caller look at the input between them, so that no quick click goes by unseen.
/// </summary>
internal sealed class FramePacer(Action betweenNaps)
{
    /// <summary>Milliseconds. The system may wake a napper this much late; the rest of the wait is measured finer.</summary>
    private const int Nap = 4, Oversleep = 2;

    private long _due;

    public void WaitForNext(int framesPerSecond)
    {
        var now = Stopwatch.GetTimestamp();
        if (framesPerSecond <= 0)
        {
            _due = now;
            return;
        }
        var frame = Stopwatch.Frequency / framesPerSecond;
        _due += frame;
        if (_due < now - frame)
            _due = now; // Far behind: carry on from here, without hurrying to catch up.

        while (MillisecondsLeft() is var left && left > Oversleep + 1)
        {
            Thread.Sleep(Math.Min(Nap, (int)left - Oversleep));
            betweenNaps();
        }
        if (MillisecondsLeft() is > 0 and var rest)
            Raylib.WaitTime(rest / 1000);

        double MillisecondsLeft() => (_due - Stopwatch.GetTimestamp()) * 1000.0 / Stopwatch.Frequency;
    }
}
