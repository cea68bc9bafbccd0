/*
 * Gives the story button one of two targets, an episode or the story's top; both leave the event
 * top first.
 */
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>Leads to the main story.</summary>
public sealed class EventTopPetitButtonMainStory : CommonButton
{
    /// <summary>
    /// The caller passes an episode's act_id as storyId.
    /// </summary>
    public void SetMoveToEpisode(int storyId, int storyEpisodeId) => SetDelegate(_ => AppSceneEventTop.Leave(() =>
        AppSceneManager.Next(ScreenType.Story_Main_Story, new("storyId", storyId), new("storyEpisodeId", storyEpisodeId))));

    public void SetMoveToTop() => SetDelegate(_ => AppSceneEventTop.Leave(() => AppSceneManager.Next(ScreenType.Story_Main_Top)));
}
