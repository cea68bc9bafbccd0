namespace K7.Game;

/// <summary>
/// A button that does something when it is pressed. Its kind picks the sound. With a lock time it rests after each press
/// that counted, so that nobody orders the same thing twice.
/// </summary>
public class CommonButton : CommonButtonBase
{
    [Authored] protected Type m_type = Type.Positive;
    private Action<State>? onPress;
    private float? m_limitTime;
    private float m_tempTime;
    private bool m_isGreyedOutWanted;
    private bool m_isColliderWanted;

    public enum Type
    {
        None = -1,
        Positive,
        Negative,
        Middle,
    }

    public enum State
    {
        NonGreyedOut,
        GreyedOut,
    }

    public State CurrentState => m_widgetCC is [{ ApplyColorIndex: OffColorIndex }, ..] ? State.GreyedOut : State.NonGreyedOut;

    /// <summary>What a press does, sound included; to press the button from code.</summary>
    public Action<SceneObject>? CallBack => Listener?.Clicked;

    /// <summary>Takes the place of everything that a press did. The callback is told how the button looked.</summary>
    public void SetDelegate(Action<State>? onPress)
    {
        if (Listener is not { } listener)
            return;
        this.onPress = onPress;
        listener.Clicked = OnClick;
    }

    public void AddDelegate(Action<State>? onPress)
    {
        if (m_collider is not null)
            this.onPress += onPress;
    }

    /// <summary>From now on the button rests for so many seconds after each press that counted.</summary>
    public void SetTimer(float time) => m_limitTime = time;

    /// <summary>A button that is not available is grey and takes no taps.</summary>
    public void SetAvailable(bool isAvailable)
    {
        SetGreyedOut(!isAvailable);
        EnableCollider(isAvailable);
    }

    public override void SetGreyedOut(bool isGreyedOut)
    {
        m_isGreyedOutWanted = isGreyedOut;
        base.SetGreyedOut(isGreyedOut);
    }

    public override void EnableCollider(bool enabled)
    {
        m_isColliderWanted = enabled;
        base.EnableCollider(enabled);
    }

    protected override void playSound()
    {
        switch (m_type)
        {
            case Type.Positive:
                AppBasicCueSheet.OkPlay();
                break;
            case Type.Negative:
                AppBasicCueSheet.ClosePlay();
                break;
            case Type.Middle:
                AppBasicCueSheet.ClickPlay();
                break;
        }
    }

    private void OnClick(SceneObject touched)
    {
        playSound();
        onPress?.Invoke(CurrentState);
        // The callback may have greyed the button out, or destroyed it.
        if (m_limitTime is null || CurrentState != State.NonGreyedOut || !IsAlive)
            return;
        var isCollider = IsCollider;
        Disable();
        (m_isGreyedOutWanted, m_isColliderWanted) = (false, isCollider);
        m_tempTime = 0;
        m_procedure.Func = countUp;
    }

    private void countUp()
    {
        m_tempTime += AppTime.deltaTime;
        if (m_tempTime <= m_limitTime)
            return;
        m_procedure.Func = null;
        // Whoever disabled the button meanwhile meant it.
        SetGreyedOut(m_isGreyedOutWanted);
        EnableCollider(m_isColliderWanted);
    }
}
