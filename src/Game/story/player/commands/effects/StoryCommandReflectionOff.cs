/*
 * Hides the corner filter but keeps the object for the next time; without one nothing happens.
 */
namespace K7.Game;

/// <summary>The memory is over.</summary>
public sealed class StoryCommandReflectionOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.story3DMain.storyEffectCornerFilter?.SetActive(false);
}
