namespace K7.Game;

/// <summary>The way to the exchange of tapes.</summary>
public sealed class EventTopAnniv2ndCtrlVoice : MonoAutoHierarchy
{
    [Authored] private EventTopAnniv2ndLabelVoice m_label = null!;
    [Authored] private EventTopAnniv2ndButtonVoice m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Ctrl_PopInfo", true);
        setHierarchy(ref m_btn!, "Btn_AnVoice", true);
    }

    public void Init(int eventId, bool isOpen)
    {
        m_label.Init(eventId, isOpen);
        m_btn.Init(eventId);
    }
}
