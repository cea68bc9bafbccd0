/*
 * Passes the event's id to both the label and the button, while the open state goes just to the
 * label.
 */
namespace K7.Game;

/// <summary>The way to the exchange of tapes.</summary>
public sealed class EventTopAnniv2ndCtrlVoice : MonoAutoHierarchy
{
    [Part("Ctrl_PopInfo")] private EventTopAnniv2ndLabelVoice m_label = null!;
    [Part("Btn_AnVoice")] private EventTopAnniv2ndButtonVoice m_btn = null!;

    public void Init(int eventId, bool isOpen)
    {
        m_label.Init(eventId, isOpen);
        m_btn.Init(eventId);
    }
}
