namespace K7.Game;

/// <summary>Would shake the device. A desktop cannot.</summary>
public sealed class StoryCommandVibrate(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
    }
}
