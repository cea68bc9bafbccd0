/*
 * Joins a label, which depends on whether the event is open, to a button that works the same
 * either way.
 */
namespace K7.Game;

/// <summary>The way to the members' stages.</summary>
public sealed class EventTopAnniv2ndCtrlStage : MonoAutoHierarchy
{
    [Part("Ctrl_PopInfo")] private EventTopAnniv2ndLabelStage m_label = null!;
    [Part("Btn_AnStage")] private EventTopAnniv2ndButtonStage m_btn = null!;

    public void Init(int eventId, bool isOpen)
    {
        m_label.Init(eventId, isOpen);
        m_btn.Init(eventId);
    }
}
