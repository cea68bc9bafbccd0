namespace K7.Game;

/// <summary>Stands in the place of the next reward once all spots are cleared.</summary>
public sealed class EventTopOutingCtrlHasNoNextReward : MonoAutoHierarchy
{
    [Part("Ctrl_02/Label_Num")] private EventTopLabelNextRewardPoint m_labelNum = null!;
    [Part("Ctrl_02/Btn_Confirm")] private EventTopOutingButtonNextReward m_btn = null!;
    [Part("Ctrl_02")] private SceneObject m_transform = null!;

    public void Show(bool isShown) => m_transform.SetActive(isShown);

    public void Init(int eventId, int loopInterval)
    {
        m_labelNum.Init(0);
        m_btn.SetShowAllRewardGot(NextReward.Of(eventId).LastPoints, loopInterval);
    }
}
