namespace K7.Game;

/// <summary>How many keepsakes it is to the next reward, and the button that shows it.</summary>
public sealed class EventTopSeasonCtrlNextReward : MonoAutoHierarchy
{
    [Authored] private EventTopSeasonLabelNextRewardPoint m_label = null!;
    [Authored] private EventTopSeasonButtonNextReward m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Label_Num", true);
        setHierarchy(ref m_btn!, "Btn_Confirm", true);
    }

    public void Init(int eventId, int loopInterval, int unitNameId)
    {
        var next = NextReward.Of(eventId);
        m_label.Init(next.Missing, unitNameId);
        next.Offer(
            m_btn, (missing, good) => m_btn.SetShowNextReward(missing, unitNameId, good),
            last => m_btn.SetShowAllRewardGot(last, loopInterval, unitNameId));
    }
}
