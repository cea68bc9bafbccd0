namespace K7.Game;

/// <summary>The tips that are left, what they would draw, and the way to the prize boxes.</summary>
public sealed class EventTopEtudeCtrlDudiduv : MonoAutoHierarchy
{
    [Part("Label_Num")] private EventTopLabelRemainingEvPoint m_labelPoint = null!;
    [Part("Ctrl_PopInfo")] private EventTopEtudeLabelDudiduvInfo m_labelInfo = null!;
    [Part("Btn_Gacha")] private EventTopEtudeButtonDudiduv m_btn = null!;

    public void Init(int eventId)
    {
        m_labelPoint.Init(eventId);
        m_labelInfo.Init(eventId);
        m_btn.Init(eventId);
    }
}
