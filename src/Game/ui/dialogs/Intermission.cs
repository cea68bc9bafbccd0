namespace K7.Game;

/// <summary>
/// Holds something that runs by itself when the window is minimised, and greets the player who comes back with a notice. It
/// goes on only when that is closed.
/// </summary>
public sealed class Intermission : Component
{
    private Action<Action> m_greet = null!;
    private Func<bool> m_isRunning = null!;
    private Action m_hold = null!;
    private Action m_resume = null!;
    private bool m_isAway;

    /// <summary>From the minimising until the notice has gone.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>Watches as long as the host is shown.</summary>
    /// <param name="greet">Opens the notice, and is given what follows its closing. It may be open already.</param>
    /// <param name="isRunning">Whether there is anything to hold just now.</param>
    public static Intermission Watch(
        SceneObject host, Action<Action> greet, Func<bool> isRunning, Action hold, Action resume)
    {
        var watch = host.GetOrAddComponent<Intermission>();
        (watch.m_greet, watch.m_isRunning, watch.m_hold, watch.m_resume) = (greet, isRunning, hold, resume);
        return watch;
    }

    /// <summary>The window has gone or come back. It hears that by itself; being told once more changes nothing.</summary>
    public void SetAway(bool paused)
    {
        if (paused == m_isAway)
            return;
        m_isAway = paused;
        if (!paused && IsHeld)
        {
            // A notice that was on its way out comes back, and nothing goes on.
            m_greet(GoOn);
        }
        else if (paused && !IsHeld && IsRunning && m_isRunning())
        {
            IsHeld = true;
            m_hold();
        }
    }

    protected override void Paused(bool paused) => SetAway(paused);

    private void GoOn()
    {
        IsHeld = false;
        m_resume();
    }
}
