/*
 * Passes the story to both the label and the button; only the label depends on the event and
 * whether it is open.
 */
namespace K7.Game;

/// <summary>The way to the anniversary's story.</summary>
public sealed class EventTopAnniv2ndCtrlEvStory : MonoAutoHierarchy
{
    [Part("Ctrl_PopInfo")] private EventTopAnniv2ndLabelEvStory m_label = null!;
    [Part("Btn_EvStory")] private EventTopButtonEvStory m_btn = null!;

    public void Init(int eventId, int storyId, bool isOpen)
    {
        m_label.Init(eventId, storyId, isOpen);
        m_btn.Init(storyId);
    }
}
