namespace K7.Game;

/// <summary>The way to the event's story, with a hint at its next episode.</summary>
public class EventTopCtrlEvStory : MonoAutoHierarchy
{
    [Part("Ctrl_PopInfo")] private EventTopLabelEvStory m_label = null!;
    [Part("Btn_EvStory")] private EventTopButtonEvStory m_btn = null!;

    public void Init(int eventId, int storyId)
    {
        m_label.Init(eventId, storyId);
        m_btn.Init(storyId);
    }
}
