/*
 * Scrolls the feed to the row's post and waits for the feed, whatever wait type the row has.
 */
namespace K7.Game;

/// <summary>Scrolls the feed to a post.</summary>
public sealed class StoryCommandInsteOn(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.insteManager.SetCenter(Row);

    public override sbyte Wait() => m_engine.insteManager.IsWaitInsteCommand();

    public override bool IsHistory() => true;
}
