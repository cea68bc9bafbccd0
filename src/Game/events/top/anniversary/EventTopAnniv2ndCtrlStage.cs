namespace K7.Game;

/// <summary>The way to the members' stages.</summary>
public sealed class EventTopAnniv2ndCtrlStage : MonoAutoHierarchy
{
    [Authored] private EventTopAnniv2ndLabelStage m_label = null!;
    [Authored] private EventTopAnniv2ndButtonStage m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Ctrl_PopInfo", true);
        setHierarchy(ref m_btn!, "Btn_AnStage", true);
    }

    public void Init(int eventId, bool isOpen)
    {
        m_label.Init(eventId, isOpen);
        m_btn.Init(eventId);
    }
}
