namespace K7.Game;

/// <summary>Does nothing: jumps end by themselves.</summary>
public sealed class StoryCommandAnimeOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
    }
}
