using System.Diagnostics;
using Raylib_cs;

namespace K7.Engine.Platform;

/// <summary>
/// Holds a steady frame rate. Frames are due at fixed distances, so that one that came late doesn't delay the next. It
/// sleeps in short naps and lets the caller look at the input between them, so that no quick click goes by unseen.
/// </summary>
internal sealed class FramePacer(Action betweenNaps)
{
    private static readonly long s_nap = Stopwatch.Frequency * 4 / 1000;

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
        while ((now = Stopwatch.GetTimestamp()) < _due)
        {
            var left = _due - now;
            Raylib.WaitTime(Math.Min(left, s_nap) / (double)Stopwatch.Frequency);
            if (left > s_nap)
                betweenNaps();
        }
    }
}
