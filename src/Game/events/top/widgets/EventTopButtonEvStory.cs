using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>Leads to the episodes of the event's story, and tells how many are open and unread.</summary>
public sealed class EventTopButtonEvStory : CommonButton
{
    [Part("Ctrl_Pop")] private UnreadBadge? m_unread;

    public void Init(int storyId)
    {
        // An anniversary's list has a story for each season.
        var eventId = EventOf(storyId);
        m_unread?.Show(
            SysUser.Instance.u_story_event_episode?.Count(row => row.read_flag == 0 && EventOf(row.event_story_id) == eventId) ?? 0);
        SetDelegate(_ => AppSceneEventTop.Leave(() =>
            AppSceneManager.Next(ScreenType.Story_Event_Story, new KeyValuePair<string, object?>("storyId", storyId))));
    }

    private static int? EventOf(int storyId) => SysMaster.GetStoryEventObject(storyId)?.original_event_id;
}
