namespace K7.Game;

/// <summary>The next reward of a camp, which may be its card.</summary>
public sealed class EventTopCampCtrlNextReward : MonoAutoHierarchy
{
    [Authored] private EventTopLabelNextRewardPoint m_label = null!;
    [Authored] private EventTopCampButtonNextReward m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Label_Num", true);
        setHierarchy(ref m_btn!, "Btn_Confirm", true);
    }

    public void Init(int eventId, int loopInterval)
    {
        var next = NextReward.Of(eventId);
        m_label.Init(next.Missing);
        next.Offer(
            m_btn, (missing, good) => m_btn.SetShowNextReward(eventId, missing, good),
            last => m_btn.SetShowAllRewardGot(last, loopInterval));
    }
}
