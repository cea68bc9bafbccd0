using static SDL.SDL3;

namespace K7.Engine.Platform;

/// <summary>Holds a steady frame rate. Frames are due at fixed distances, so a late one doesn't delay the next.</summary>
internal sealed class FramePacer
{
    private const long NanosecondsPerSecond = 1_000_000_000;

    private long _due;

    public void WaitForNext(int framesPerSecond)
    {
        var now = (long)SDL_GetTicksNS();
        var frame = framesPerSecond > 0 ? NanosecondsPerSecond / framesPerSecond : 0;
        _due += frame;
        if (frame == 0 || _due < now - frame)
            _due = now; // Far behind: carry on from here, without hurrying to catch up.
        if (_due > now)
            SDL_DelayNS((ulong)(_due - now));
    }
}
