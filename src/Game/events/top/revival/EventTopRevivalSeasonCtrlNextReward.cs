namespace K7.Game;

/// <summary>The next reward for keepsakes that the player didn't win in the first run.</summary>
public sealed class EventTopRevivalSeasonCtrlNextReward : MonoAutoHierarchy
{
    [Part("Label_Num")] private EventTopSeasonLabelNextRewardPoint m_label = null!;
    [Part("Btn_Confirm")] private EventTopRevivalSeasonButtonNextReward m_btn = null!;

    public void Init(int eventId, int originalEventId, int unitNameId)
    {
        var next = NextReward.OfRevival(eventId, originalEventId);
        m_label.Init(next.Missing, unitNameId);
        next.Offer(
            m_btn, (missing, good) => m_btn.SetShowNextReward(missing, unitNameId, good), _ => m_btn.SetShowAllRewardGot());
    }
}
