namespace K7.Game;

/// <summary>Closes the feed and forgets its posts.</summary>
public sealed class StoryCommandInsteEnd(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.insteManager.InsteEnd(Row);

    public override sbyte Wait() => m_engine.insteManager.IsWaitInsteMain();
}
