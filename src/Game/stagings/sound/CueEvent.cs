/*
 * Turns the callbacks of a sequence event into calls on one cue handle, which TriggerInit takes
 * from the subclass's Manager. OnTrigger chooses by the record's action, and OnUpdate compares the
 * sequence's speed with the last one seen, to cut a started cue or start it late. Both play paths
 * meet in play, which sets m_isStarted; stop clears it, and pausing, resuming and ending act only
 * while it is set.
 */
namespace K7.Game;

/// <summary>
/// Starts, stops or levels a cue. Sounds are heard at speed 1 only: at any other they are cut, and when it comes back they
/// go on where the sequence has got to.
/// </summary>
public abstract class CueEvent<TData> : SequenceEvent where TData : FCRIVoiceData, new()
{
    [Authored] public TData m_data = new();
    private FluxCriBaseManager.FluxSoundData? m_soundData;
    private float m_currentSpeed;

    /// <summary>Whether this run has started the cue. An event that hasn't must not hold or end somebody else's.</summary>
    private bool m_isStarted;

    protected abstract FluxCriBaseManager? Manager { get; }

    public void TriggerInit()
    {
        m_currentSpeed = 1;
        m_soundData = Manager?.GetData(m_data);
    }

    public virtual void reset() => m_soundData = null;

    protected override void OnTrigger(float timeSinceTrigger)
    {
        // A missing handle and one whose sheet has gone both fail this test, so the event binds
        // anew. Without a Manager the handle stays null and the calls below do nothing.
        if (m_soundData?.cueSheetCheck() != true)
            TriggerInit();
        (m_currentSpeed, m_isStarted) = (Sequence.Speed, false);
        switch (m_data.m_action)
        {
            case FCRISoundAction.ChangeVolume:
                m_soundData?.ChangeVolume(m_data.m_volume);
                break;
            case FCRISoundAction.Stop:
                m_soundData?.Stop(false);
                break;
            // Nothing starts here, but m_isStarted stays false, so OnUpdate can start the cue once
            // the speed is 1.
            case FCRISoundAction.Play when m_currentSpeed != 1:
                break;
            case FCRISoundAction.Play when !Sequence.IsJumping:
                play(m_data.Order);
                break;
            // After a jump the cue starts only if the event still has frames left: with End 90 and
            // Length 60, frame 60 starts nothing.
            case FCRISoundAction.Play when Sequence.CurrentFrame < Math.Min(End, Sequence.Length):
                goOn(timeSinceTrigger);
                break;
        }
    }

    protected override void OnUpdate(float timeSinceTrigger)
    {
        if (m_currentSpeed == Sequence.Speed || m_data.m_action != FCRISoundAction.Play)
            return;
        m_currentSpeed = Sequence.Speed;
        if (m_currentSpeed == 1 && !m_isStarted)
            goOn(timeSinceTrigger);
        else if (m_currentSpeed != 1)
            stop(force: true);
    }

    protected override void OnPause()
    {
        if (m_isStarted)
            m_soundData?.Pause();
    }

    protected override void OnResume()
    {
        if (m_isStarted && Sequence.IsPlaying)
            m_soundData?.Resume();
    }

    protected override void OnFinish()
    {
        if (m_data.m_finish)
            stop(force: false);
    }

    protected override void OnStop() => stop(force: false);

    /// <summary>
    /// Joins the cue midway: a start time of 2 with 1.5 seconds gone plays from 3.5, without a
    /// fade-in.
    /// </summary>
    private void goOn(float seconds) => play(m_data.Order with
    {
        Start = m_data.m_startTime + seconds,
        FadeIn = 0,
        FadeOut = m_data.m_fadeOutTime,
    });

    private void play(in CueOrder order)
    {
        m_isStarted = true;
        m_soundData?.Prepare(order);
        m_soundData?.Play(CueHandle.PlayType.NONE);
    }

    private void stop(bool force)
    {
        if (m_isStarted)
            m_soundData?.Stop(force);
        m_isStarted = false;
    }
}
