namespace K7.Game;

/// <summary>The player's place in the ranking, so far or for good.</summary>
public sealed class EventTopCtrlRankingLabel : MonoAutoHierarchy
{
    [Authored] private EventTopLabelRankingNum m_labelNum = null!;
    [Authored] private EventTopLabelRankingTitle m_labelTitle = null!;

    public override void Reset()
    {
        setHierarchy(ref m_labelNum!, "Label_Num", true);
        setHierarchy(ref m_labelTitle!, "LabelS_Title", true);
    }

    public void Init(bool isEventOpen)
    {
        m_labelNum.Init();
        m_labelTitle.Init(isEventOpen);
    }
}
