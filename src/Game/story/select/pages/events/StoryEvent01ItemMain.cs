/*
 * Shows one event as a picture with an unread badge; SetEventItem01 stores the event id that
 * RefreshPop later uses to look up the episodes, and a tap runs setEvent02 for that event inside
 * AppUICollider.While.
 */
namespace K7.Game;

/// <summary>An event: its picture and its unread episodes. A tap lists them.</summary>
public sealed class StoryEvent01ItemMain : MonoAutoHierarchy
{
    [Part] private Picture m_texture = null!;
    [Part] private UnreadBadge m_popNum = null!;
    private int m_eventId;

    public void SetEventItem01(StorySelectMain.SetEvent02Delegate setEvent02, int eventId)
    {
        m_eventId = eventId;
        m_texture.Texture = AppSceneStory.Instance!.storyUtil.PanelOfEvent(eventId);
        RefreshPop();
        Object.OnTap(() => AppUICollider.While(Run(setEvent02(eventId, null))));
    }

    public void RefreshPop() => m_popNum.Show(AppSceneStory.Instance!.mEventStoryEpisodeInfo.GetValueOrDefault(m_eventId));
}
