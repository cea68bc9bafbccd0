/*
 * Runs a card through In, On, Out and Off, then calls what In was given. Left alone, each motion's
 * end starts the next state. A tap during In jumps to On, and a later one closes the card at once.
 * A subclass calls fill before In, which makes the card visible again.
 */
namespace K7.Game;

/// <summary>A picture with a line that comes, stays for a moment and goes, before a special bonus's board.</summary>
public abstract class LoginBonusSpecialCard : Component
{
    [Authored] protected Picture m_texture = null!;
    [Authored] protected Label m_label = null!;
    [Authored] protected Animator m_animeMain = null!;

    private Action? m_closeDel;

    protected LoginBonusSpecialCard() => IsResting = true;

    public enum State
    {
        In,
        On,
        Out,
        Off,
    }

    public State CurrentState { get; private set; } = State.Off;

    public void In(Action closeDel)
    {
        m_closeDel = closeDel;
        Object.SetActive(true);
        play(State.In, on);
    }

    public void Tap()
    {
        if (CurrentState == State.Off)
            return;
        AppBasicCueSheet.ClickPlay();
        if (CurrentState == State.In)
            on();
        else
            close();
    }

    /// <summary>Hides the card until its turn comes.</summary>
    protected void fill(string picture, params ReadOnlySpan<object?> values)
    {
        Object.SetActive(false);
        m_texture.Show(picture, AppSceneLoginBonus.TagName);
        m_label.Fill(values);
    }

    private void on() => play(State.On, () => play(State.Out, close));

    private void close()
    {
        // Off is set before the callback, so that further taps are ignored and cannot run it
        // twice.
        play(State.Off, null);
        m_closeDel?.Invoke();
    }

    private void play(State state, Action? finish)
    {
        CurrentState = state;
        // The states' names are also the names of the motions, so renaming one breaks its motion.
        AnimatorHelper.Get(m_animeMain)!.PlayInstead(state.ToString(), _ => finish?.Invoke());
    }
}
