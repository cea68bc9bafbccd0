using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>Leads to the episodes of the event's story.</summary>
public sealed class EventTopButtonEvStory : CommonButton
{
    public void Init(int storyId) => SetDelegate(_ => AppSceneEventTop.Leave(() =>
        AppSceneManager.Next(ScreenType.Story_Event_Story, new KeyValuePair<string, object?>("storyId", storyId))));
}
