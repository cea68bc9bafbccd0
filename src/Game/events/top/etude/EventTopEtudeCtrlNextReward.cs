namespace K7.Game;

/// <summary>The next reward for tips. Nothing comes after the last one.</summary>
public sealed class EventTopEtudeCtrlNextReward : EventTopCtrlNextReward
{
    public void Init(int eventId)
    {
        var next = NextReward.Of(eventId);
        m_label.Init(next.Missing);
        next.Offer(m_btn, m_btn.SetShowNextReward, _ => m_btn.Disable());
    }
}
