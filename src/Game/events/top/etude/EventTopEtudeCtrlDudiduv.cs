namespace K7.Game;

/// <summary>The tips that are left, what they would draw, and the way to the prize boxes.</summary>
public sealed class EventTopEtudeCtrlDudiduv : MonoAutoHierarchy
{
    [Authored] private EventTopLabelRemainingEvPoint m_labelPoint = null!;
    [Authored] private EventTopEtudeLabelDudiduvInfo m_labelInfo = null!;
    [Authored] private EventTopEtudeButtonDudiduv m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_labelPoint!, "Label_Num", true);
        setHierarchy(ref m_labelInfo!, "Ctrl_PopInfo", true);
        setHierarchy(ref m_btn!, "Btn_Gacha", true);
    }

    public void Init(int eventId)
    {
        m_labelPoint.Init(eventId);
        m_labelInfo.Init(eventId);
        m_btn.Init(eventId);
    }
}
