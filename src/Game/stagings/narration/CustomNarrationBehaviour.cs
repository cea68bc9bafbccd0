/*
 * Writes a narrator's text on the timeline hub's shared panel and moves its letters by the clip's
 * time. onPlay claims the panel with this clip's data; later callbacks go through Own, which is
 * null once another record has claimed it.
 */
namespace K7.Game;

/// <summary>The narrator's text stands on the panel for as long as the clip lasts.</summary>
public sealed class CustomNarrationBehaviour : CustomBasePlayableBehaviour
{
    [Authored] public Data data = new();
    private NarrationScript? m_script;
    private double m_prevTime;

    public enum NarrationAction { On_Off, On_Out, In_Off, In_Out }

    private NarrationScript? Own => TimelineManager.Instance?.Narration.IsSpeaking(data) == true ? m_script : null;

    protected override void onPlay()
    {
        m_prevTime = 0;
        m_script = TimelineManager.Instance?.Narration.GetScript(data, () =>
        {
            if (Enum.IsDefined(data.action))
                m_script?.PlayAnimation();
        });
    }

    protected override void onProcess(double time)
    {
        // The script wants the step, not the clip's time: 1.0 followed by 1.5 gives 0.5.
        Own?.UpdateAnimation((float)(time - m_prevTime));
        m_prevTime = time;
    }

    protected override void onPause() => Own?.Pause();

    protected override void onResume() => Own?.Resume();

    /// <summary>
    /// If a later clip has the panel, Own is null and Reset leaves that clip's words alone.
    /// </summary>
    protected override void onFinish() => TimelineManager.Instance?.Narration.Reset(Own);

    [Authored]
    public sealed class Data
    {
        public int narrationId;
        public int fontSize = 24;
        public NarrationAction action;
    }
}
