/*
 * Shows one icon during a sequence event, taken from the hub's EmoIcon manager. OnTrigger starts
 * the "_In" state, whose end leads to "_On"; OnUpdate keeps the animation in step with the event's
 * time, and OnFinish plays "_Off" before the release. m_icon holds the icon together with the
 * manager's Remove, so each way out only has to call Release.
 */
namespace K7.Game;

/// <summary>A figure shows a feeling for as long as the event lasts.</summary>
public sealed class FEmotionIconEvent : SequenceEvent
{
    [Authored] public FEmotionIconData m_data = new();
    private readonly ShownDisplay m_icon = new();
    private string m_cotrollerName = "";

    public override string Text => m_data.m_type.ToString();

    protected override void OnInit() => DisplayStates.Resolve(ref m_data.m_otherObj, ref m_data.m_otherPath, Sequence.Object);

    protected override void OnTrigger(float timeSinceTrigger)
    {
        // Comes before the checks, so that the icon of an earlier trigger goes even when this one
        // shows nothing.
        m_icon.Release();
        if (Sequence.Skips() || FluxManager.Instance?.EmoIcon is not { } manager
            || manager.GetScript(m_data, Owner) is not { } script)
            return;
        m_icon.Hold(script.Object, script.ctrlFukiBaseAnimator, manager, manager.Remove);
        m_cotrollerName = script.ctrlFukiBaseAnimator?.MotionSet?.Name ?? "";
        if (m_data.m_action == FEmotionIconAction.In_Off)
            m_icon.animePlay(m_cotrollerName + "_In", () => m_icon.animePlay(m_cotrollerName + "_On", null));
    }

    protected override void OnUpdate(float timeSinceTrigger)
    {
        if (Sequence.Speed == Sequence.SkipSpeed)
            m_icon.Anime?.Play(m_cotrollerName + "_Off");
        else
            m_icon.playSync(timeSinceTrigger);
    }

    protected override void OnFinish()
    {
        if (m_data.m_action != FEmotionIconAction.In_Off)
            return;
        // Without an animator, or on a jump, no "_Off" is waited for; otherwise the icon is
        // released only when that state has ended.
        if (m_icon.Anime is null || Sequence.IsJumping)
            m_icon.Release();
        else
            m_icon.animePlay(m_cotrollerName + "_Off", m_icon.Release);
    }

    protected override void OnStop() => m_icon.Release();
}
