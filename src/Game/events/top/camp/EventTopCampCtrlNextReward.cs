/*
 * Turns the search for the next reward into a number and a button with one of two dialogs.
 */
namespace K7.Game;

/// <summary>The next reward of a camp, which may be its card.</summary>
public sealed class EventTopCampCtrlNextReward : MonoAutoHierarchy
{
    [Part("Label_Num")] private EventTopLabelNextRewardPoint m_label = null!;
    [Part("Btn_Confirm")] private EventTopCampButtonNextReward m_btn = null!;

    public void Init(int eventId, int loopInterval)
    {
        var next = NextReward.Of(eventId);
        m_label.Init(next.Missing);
        // Offer calls one of the two. With rewards at 100 and 200, 150 points give a missing of
        // 50, and 200 points give a last of 200.
        next.Offer(
            m_btn, (missing, good) => m_btn.SetShowNextReward(eventId, missing, good),
            last => m_btn.SetShowAllRewardGot(last, loopInterval));
    }
}
