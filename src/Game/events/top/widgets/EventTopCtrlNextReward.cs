namespace K7.Game;

/// <summary>How far it is to the next reward, and the button that shows it.</summary>
public class EventTopCtrlNextReward : MonoAutoHierarchy
{
    [Part("Label_Num")] protected EventTopLabelNextRewardPoint m_label = null!;
    [Part("Btn_Confirm")] protected EventTopButtonNextReward m_btn = null!;

    public void Init(int eventId, int loopInterval)
    {
        var next = NextReward.Of(eventId);
        m_label.Init(next.Missing);
        next.Offer(m_btn, m_btn.SetShowNextReward, last => m_btn.SetShowAllRewardGot(last, loopInterval));
    }
}
