namespace K7.Game;

/// <summary>How many keepsakes it is to the next reward, and the button that shows it.</summary>
public sealed class EventTopSeasonCtrlNextReward : MonoAutoHierarchy
{
    [Part("Label_Num")] private EventTopSeasonLabelNextRewardPoint m_label = null!;
    [Part("Btn_Confirm")] private EventTopSeasonButtonNextReward m_btn = null!;

    public void Init(int eventId, int loopInterval, int unitNameId)
    {
        var next = NextReward.Of(eventId);
        m_label.Init(next.Missing, unitNameId);
        next.Offer(
            m_btn, (missing, good) => m_btn.SetShowNextReward(missing, unitNameId, good),
            last => m_btn.SetShowAllRewardGot(last, loopInterval, unitNameId));
    }
}
