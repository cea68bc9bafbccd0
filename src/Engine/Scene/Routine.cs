using System.Collections;

namespace K7.Engine.Scene;

/// <summary>
/// A flow that goes on over many frames, written as an iterator. It may yield: nothing, to go on in the next frame;
/// another iterator, which then runs to its end first; an <see cref="IWait"/>, to go on in the first frame in which it
/// is over; or <see cref="EndOfFrame"/>, to go on after this frame was drawn.
/// </summary>
public sealed class Routine : IWait
{
    /// <summary>Yielded by a routine that wants to go on once the frame is on the screen.</summary>
    public static readonly object EndOfFrame = new();

    private readonly Stack<IEnumerator> _steps = new();

    internal Routine(Component owner, IEnumerator first)
    {
        Owner = owner;
        _steps.Push(first);
    }

    /// <summary>One that nobody owns: it goes on only when <see cref="Step"/> is called.</summary>
    public Routine(IEnumerator steps)
        : this(null!, steps)
    {
    }

    public bool IsDone => _steps.Count == 0;

    internal Component Owner { get; }

    internal bool WaitsForEndOfFrame { get; private set; }

    /// <summary>The frame of the last step.</summary>
    internal int SteppedIn { get; private set; }

    public override string ToString() => Owner is null ? "a routine" : $"a routine of {Owner}";

    /// <summary>Ends the routine where it is. Nothing more of it runs.</summary>
    public void Stop() => _steps.Clear();

    /// <summary>Goes on to the next wait. All work up to there happens in this call.</summary>
    public void Step()
    {
        WaitsForEndOfFrame = false;
        SteppedIn = World.Current.Time.FrameCount;
        while (_steps.TryPeek(out var current))
        {
            if (current.Current is IWait { IsDone: false })
                return;
            var goesOn = current.MoveNext();
            if (_steps.Count == 0 || _steps.Peek() != current)
                return; // it stopped itself
            if (!goesOn)
            {
                _steps.Pop();
                continue;
            }
            switch (current.Current)
            {
                case IWait { IsDone: true }:
                    continue;
                case IEnumerator inner:
                    _steps.Push(inner);
                    continue;
                case var mark when mark == EndOfFrame:
                    WaitsForEndOfFrame = true;
                    return;
                default:
                    return;
            }
        }
    }
}
