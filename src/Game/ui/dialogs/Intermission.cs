namespace K7.Game;

/// <summary>
/// Holds something that runs by itself when the window is minimised, and greets the player who comes back with a notice. It
/// goes on only when that is closed.
/// </summary>
public sealed class Intermission : Component
{
    private KeptDialog<UIDialogSimple> m_notice = null!;
    private Func<bool> m_isRunning = null!;
    private Action m_hold = null!;
    private Action m_resume = null!;
    private bool m_isHeld;
    private bool m_isAsking;

    /// <summary>From the minimising until the notice has gone.</summary>
    public bool IsHeld => m_isHeld;

    /// <summary>Watches as long as the host is shown.</summary>
    /// <param name="text">What the notice says below its title.</param>
    /// <param name="isRunning">Whether there is anything to hold just now.</param>
    public static Intermission Watch(
        SceneObject host, Func<string> text, Func<bool> isRunning, Action hold, Action resume, App.UI ui, string tagName)
    {
        var watch = host.GetOrAddComponent<Intermission>();
        (watch.m_isRunning, watch.m_hold, watch.m_resume) = (isRunning, hold, resume);
        watch.m_notice = new(() => UIDialogManager.CreateSimple_Ok(
            UIDialog.Icon.Info, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Pause_Title01), text(),
            _ => watch.Close(), ui, tagName));
        return watch;
    }

    /// <summary>The window has gone or come back. It hears that by itself; being told once more changes nothing.</summary>
    public void SetAway(bool paused)
    {
        if (paused && !m_isHeld && IsRunning && m_isRunning())
        {
            m_isHeld = true;
            m_hold();
        }
        else if (!paused && m_isHeld && !m_isAsking)
        {
            // A notice that was on its way out comes back, and nothing goes on.
            m_isAsking = true;
            m_notice.In();
        }
    }

    protected override void Paused(bool paused) => SetAway(paused);

    private void Close()
    {
        m_isAsking = false;
        m_notice.Out(() =>
        {
            m_isHeld = false;
            m_resume();
        });
    }
}
