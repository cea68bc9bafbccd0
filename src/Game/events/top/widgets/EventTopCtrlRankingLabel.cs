namespace K7.Game;

/// <summary>The player's place in the ranking, so far or for good.</summary>
public sealed class EventTopCtrlRankingLabel : MonoAutoHierarchy
{
    [Part("Label_Num")] private EventTopLabelRankingNum m_labelNum = null!;
    [Part("LabelS_Title")] private EventTopLabelRankingTitle m_labelTitle = null!;

    public void Init(bool isEventOpen)
    {
        m_labelNum.Init();
        m_labelTitle.Init(isEventOpen);
    }
}
