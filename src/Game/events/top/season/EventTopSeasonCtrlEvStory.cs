namespace K7.Game;

/// <summary>The way to the event's story, with the keepsakes to its next episode.</summary>
public class EventTopSeasonCtrlEvStory : MonoAutoHierarchy
{
    [Part("Ctrl_PopInfo")] private EventTopSeasonLabelEvStory m_label = null!;
    [Part("Btn_EvStory")] private EventTopButtonEvStory m_btn = null!;

    public void Init(int eventId, int storyId, int unitNameId)
    {
        m_label.Init(eventId, storyId, unitNameId);
        m_btn.Init(storyId);
    }
}
