namespace K7.Game;

/// <summary>Stands in the place of the next reward once all spots are cleared.</summary>
public sealed class EventTopOutingCtrlHasNoNextReward : MonoAutoHierarchy
{
    [Authored] private EventTopLabelNextRewardPoint m_labelNum = null!;
    [Authored] private EventTopOutingButtonNextReward m_btn = null!;
    [Authored] private SceneObject m_transform = null!;

    public override void Reset()
    {
        m_transform = Object.Find("Ctrl_02")!;
        setHierarchy(m_transform, ref m_labelNum!, "Label_Num", true);
        setHierarchy(m_transform, ref m_btn!, "Btn_Confirm", true);
    }

    public void Show(bool isShown) => m_transform.SetActive(isShown);

    public void Init(int eventId, int loopInterval)
    {
        m_labelNum.Init(0);
        m_btn.SetShowAllRewardGot(NextReward.Of(eventId).LastPoints, loopInterval);
    }
}
