namespace K7.Game;

/// <summary>The next reward that the player didn't win in the first run.</summary>
public sealed class EventTopRevivalCtrlNextReward : MonoAutoHierarchy
{
    [Part("Label_Num")] private EventTopLabelNextRewardPoint m_label = null!;
    [Part("Btn_Confirm")] private EventTopRevivalButtonNextReward m_btn = null!;

    public void Init(int eventId, int originalEventId)
    {
        var next = NextReward.OfRevival(eventId, originalEventId);
        m_label.Init(next.Missing);
        next.Offer(m_btn, m_btn.SetShowNextReward, _ => m_btn.SetShowAllRewardGot());
    }
}
