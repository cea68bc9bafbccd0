namespace K7.Game;

/// <summary>Opens a block that can be jumped to.</summary>
public sealed class StoryCommandScenarioLabel(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
    }

    public override string GetScenarioLabel() => Row.mCommand.AsLabel();
}
