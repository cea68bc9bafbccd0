/*
 * Sets up and starts a view's StoryTweenPlayer from a scenario row and lists it until it reports
 * its end through OnComplete, so that WaitAllTween can hold the story while a listed tween runs on
 * an active object.
 */
namespace K7.Game;

/// <summary>Starts the tweens of views, and knows whether any is still on its way.</summary>
public sealed class StoryTweenManager : StoryManager
{
    private readonly List<StoryTweenPlayer> m_currentTweens = [];

    public static StoryTweenPlayer Get(SceneObject target) => target.GetOrAddComponent<StoryTweenPlayer>();

    public void play(StoryScenarioData row, StoryTweenPlayer player)
    {
        player.Init(new StoryTweenData(row.mArg2, row.mArg3, row.mArg4, row.mArg5), row.mPageCtrl, OnComplete);
        m_currentTweens.Add(player);
        player.Play();
    }

    public sbyte WaitAllTween() =>
        WaitWhile(m_currentTweens.Exists(static player => player is { isPlaying: true, Object.ActiveInHierarchy: true }));

    public void OnComplete(StoryTweenPlayer player) => m_currentTweens.Remove(player);

    public void ForceStopAll()
    {
        // ForceEndTween doesn't call OnComplete, so the list isn't changed while ForEach walks it.
        m_currentTweens.ForEach(player => player.ForceEndTween());
        m_currentTweens.Clear();
    }
}
