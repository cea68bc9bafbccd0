namespace K7.Game;

/// <summary>
/// Base of the boards with days. A board opens by itself; one tap finishes the opening, and the next closes it.
/// </summary>
public abstract class LoginBonusBoard : Component
{
    [Authored] protected Animator m_anime = null!;

    protected LoginBonusBoard() => IsResting = true;

    public enum State
    {
        In,
        On,
        Off,
    }

    public State CurrentState { get; private set; } = State.Off;

    /// <summary>Runs once, when the board stands.</summary>
    public Action? OnCallBack { get; set; }

    /// <summary>Runs when a tap sends the board away.</summary>
    public Action? Leaving { get; set; }

    /// <summary>Runs when the board has gone.</summary>
    public Action? NextSceneCallBack { get; set; }

    protected abstract LoginBonusItemList Days { get; }

    public abstract void Init();

    public void In()
    {
        CurrentState = State.In;
        open();
    }

    public void Tap()
    {
        if (CurrentState == State.Off)
            return;
        AppBasicCueSheet.ClickPlay();
        if (CurrentState == State.In)
        {
            on();
            return;
        }
        CurrentState = State.Off;
        Leaving?.Invoke();
        Days.SeOff(close);
    }

    /// <summary>Plays the opening, which ends in <see cref="on"/>.</summary>
    protected abstract void open();

    /// <summary>Puts the board into its last pose, whatever still moves.</summary>
    protected abstract void stand();

    protected virtual void close() => m_anime.Move("Off", () => NextSceneCallBack?.Invoke());

    /// <summary>Marks today and then lights tomorrow, as far as the board has them.</summary>
    protected void markDays(Action<LoginBonusItem, Action> markToday, Action next)
    {
        GameRun.Current.Figures.SeeGift();
        if (Days.TodayItem is { } today)
            markToday(today, LightTomorrow);
        else
            LightTomorrow();

        void LightTomorrow()
        {
            if (Days.TomorrowItem is { } tomorrow)
                tomorrow.InLightline(next);
            else
                next();
        }
    }

    protected void on()
    {
        CurrentState = State.On;
        stand();
        Days.TodayItem?.OnStamp();
        Days.TomorrowItem?.OnLightline();
        (var shown, OnCallBack) = (OnCallBack, null);
        shown?.Invoke();
    }
}
