namespace K7.Game;

/// <summary>The narrator's text stands on the panel for as long as the event lasts. A stop leaves it there.</summary>
public sealed class FNarrationEvent : SequenceEvent
{
    [Authored] public FNarrationData m_data = new();
    private NarrationScript? script;
    private float m_prevTime;

    public override string Text => $"{m_data.m_narrationId}";

    private NarrationScript? Own => FluxManager.Instance?.Narration.IsSpeaking(m_data) == true ? script : null;

    // A run that begins anew doesn't begin with the words of the last one.
    protected override void OnInit() => OnFinish();

    protected override void OnTrigger(float timeSinceTrigger)
    {
        m_prevTime = 0;
        script = FluxManager.Instance?.Narration.GetScript(m_data, () =>
        {
            if (Enum.IsDefined(m_data.m_action))
                script?.PlayAnimation();
        });
    }

    protected override void OnUpdate(float timeSinceTrigger)
    {
        Own?.UpdateAnimation(timeSinceTrigger - m_prevTime);
        m_prevTime = timeSinceTrigger;
    }

    protected override void OnPause() => Own?.Pause();

    protected override void OnResume() => Own?.Resume();

    protected override void OnFinish() => FluxManager.Instance?.Narration.Reset(Own);
}
