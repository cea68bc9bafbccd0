/*
 * Takes a balloon from FluxManager's message manager on trigger, keeps its animation at the
 * event's time, and gives it back once the closing state has played. A stop or a skip gives it
 * back at once.
 */
namespace K7.Game;

/// <summary>A figure says a line for as long as the event lasts.</summary>
public sealed class FMessageEvent : SequenceEvent
{
    [Authored] public FMessageData m_data = new();
    private readonly ShownDisplay m_balloon = new();

    public override string Text => $"{m_data.m_messageId}";

    protected override void OnInit() => DisplayStates.Resolve(ref m_data.m_otherObj, ref m_data.m_otherPath, Sequence.Object);

    protected override void OnTrigger(float timeSinceTrigger)
    {
        m_balloon.Release();
        // During a skip no balloon is taken at all, and none appears without a manager or a living
        // speaker.
        if (Sequence.Skips() || FluxManager.Instance?.Message is not { } manager
            || manager.GetScript(m_data, Owner) is not { } script)
            return;
        // Remove is handed along as the way back to the pool; it also ends the following of the
        // figure.
        m_balloon.Hold(script.Object, script.ctrlBalloonAnimator, manager, manager.Remove);
        if (DisplayStates.Opening((int)m_data.m_action) is { } state)
            m_balloon.animePlay(state, null);
    }

    protected override void OnUpdate(float timeSinceTrigger)
    {
        if (Sequence.Speed == Sequence.SkipSpeed)
            m_balloon.Anime?.Play("Off");
        else
            m_balloon.playSync(timeSinceTrigger);
    }

    protected override void OnFinish()
    {
        if (Sequence.Skips())
            m_balloon.Release();
        else if (DisplayStates.Closing((int)m_data.m_action) is { } state)
            m_balloon.animePlay(state, m_balloon.Release);
    }

    protected override void OnStop() => m_balloon.Release();
}
