namespace K7.Game;

/// <summary>The way to the event's story, with the keepsakes to its next episode.</summary>
public class EventTopSeasonCtrlEvStory : MonoAutoHierarchy
{
    [Authored] private EventTopSeasonLabelEvStory m_label = null!;
    [Authored] private EventTopButtonEvStory m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Ctrl_PopInfo", true);
        setHierarchy(ref m_btn!, "Btn_EvStory", true);
    }

    public void Init(int eventId, int storyId, int unitNameId)
    {
        m_label.Init(eventId, storyId, unitNameId);
        m_btn.Init(storyId);
    }
}
