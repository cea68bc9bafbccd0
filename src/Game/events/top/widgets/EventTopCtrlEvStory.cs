namespace K7.Game;

/// <summary>The way to the event's story, with a hint at its next episode.</summary>
public class EventTopCtrlEvStory : MonoAutoHierarchy
{
    [Authored] private EventTopLabelEvStory m_label = null!;
    [Authored] private EventTopButtonEvStory m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Ctrl_PopInfo", true);
        setHierarchy(ref m_btn!, "Btn_EvStory", true);
    }

    public void Init(int eventId, int storyId)
    {
        m_label.Init(eventId, storyId);
        m_btn.Init(storyId);
    }
}
