/*
 * Puts the lines' animator into "Off" and hides the object, which is kept for later; missing ones
 * are skipped.
 */
namespace K7.Game;

/// <summary>The rushing lines are gone.</summary>
public sealed class StoryCommandSpeedLineOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        m_engine.story3DMain.SpeedLineAnimator?.Play("Off");
        m_engine.story3DMain.storyEffectSpeedLine?.SetActive(false);
    }
}
