namespace K7.Game;

/// <summary>How far it is to the next reward, and the button that shows it.</summary>
public class EventTopCtrlNextReward : MonoAutoHierarchy
{
    [Authored] protected EventTopLabelNextRewardPoint m_label = null!;
    [Authored] protected EventTopButtonNextReward m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Label_Num", true);
        setHierarchy(ref m_btn!, "Btn_Confirm", true);
    }

    public void Init(int eventId, int loopInterval)
    {
        var next = NextReward.Of(eventId);
        m_label.Init(next.Missing);
        next.Offer(m_btn, m_btn.SetShowNextReward, last => m_btn.SetShowAllRewardGot(last, loopInterval));
    }
}
