namespace K7.Game;

/// <summary>Goes on in another block.</summary>
public sealed class StoryCommandJump(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.scenarioPlayer.JumpScenarioLabel(Row.mArg1.AsLabel());
}
