/*
 * Completes the choice that earlier rows filled with answers, shows it, and holds the scenario
 * until the choice manager stops waiting.
 */
namespace K7.Game;

/// <summary>Shows the answers and waits for one.</summary>
public sealed class StorycommandChoiceEnd(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        UI.SendControlsAway();
        m_engine.choiceManager.SetSelectionEnd(Row.mArg2);
        m_engine.storyMain.choiceAnimator.Play("In");
    }

    public override sbyte Wait() => m_engine.choiceManager.IsWaitChoiceCommand();
}
