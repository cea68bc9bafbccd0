namespace K7.Game;

/// <summary>The way to the anniversary's story.</summary>
public sealed class EventTopAnniv2ndCtrlEvStory : MonoAutoHierarchy
{
    [Authored] private EventTopAnniv2ndLabelEvStory m_label = null!;
    [Authored] private EventTopButtonEvStory m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Ctrl_PopInfo", true);
        setHierarchy(ref m_btn!, "Btn_EvStory", true);
    }

    public void Init(int eventId, int storyId, bool isOpen)
    {
        m_label.Init(eventId, storyId, isOpen);
        m_btn.Init(storyId);
    }
}
