using System.Collections;

namespace K7.Game;

/// <summary>
/// Notices that come one after another. A step is handed the way on, which it takes when its dialog has closed, or at once.
/// That way leads on only once, however often a tap and a motion's end both take it.
/// </summary>
public sealed class DialogChain
{
    private readonly Queue<Action<Action>> _steps = [];
    private Action? _finished;
    private int _turn;

    public bool IsRunning { get; private set; }

    /// <summary>Steps may be added while the chain runs, too.</summary>
    public DialogChain Add(Action<Action> step)
    {
        _steps.Enqueue(step);
        return this;
    }

    public DialogChain AddIf(bool isDue, Action<Action> step) => isDue ? Add(step) : this;

    /// <summary>A pause, counted by a component that stays shown meanwhile.</summary>
    public DialogChain AddWait(Component counter, double seconds) => Add(next => counter.Run(After(seconds, next)));

    public void Start(Action? finished = null)
    {
        (_finished, IsRunning) = (finished, true);
        Next();
    }

    /// <summary>Forgets what is still to come; the step under way leads nowhere.</summary>
    public void Stop()
    {
        _steps.Clear();
        (_finished, IsRunning) = (null, false);
        _turn++;
    }

    private static IEnumerator After(double seconds, Action next)
    {
        yield return Wait.Seconds(seconds);
        next();
    }

    private void Next()
    {
        if (!_steps.TryDequeue(out var step))
        {
            var finished = _finished;
            Stop();
            finished?.Invoke();
            return;
        }
        var turn = ++_turn;
        step(() =>
        {
            if (turn == _turn)
                Next();
        });
    }
}
