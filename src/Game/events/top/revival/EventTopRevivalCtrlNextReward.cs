namespace K7.Game;

/// <summary>The next reward that the player didn't win in the first run.</summary>
public sealed class EventTopRevivalCtrlNextReward : MonoAutoHierarchy
{
    [Authored] private EventTopLabelNextRewardPoint m_label = null!;
    [Authored] private EventTopRevivalButtonNextReward m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Label_Num", true);
        setHierarchy(ref m_btn!, "Btn_Confirm", true);
    }

    public void Init(int eventId, int originalEventId)
    {
        var next = NextReward.OfRevival(eventId, originalEventId);
        m_label.Init(next.Missing);
        next.Offer(m_btn, m_btn.SetShowNextReward, _ => m_btn.SetShowAllRewardGot());
    }
}
