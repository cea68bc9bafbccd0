namespace K7.Game;

/// <summary>Ends the episode at once.</summary>
public sealed class StoryCommandStoryEnd(StoryScenarioData row) : StoryCommandEnding(row)
{
    public override sbyte Wait() => StorySetting.kNoWait;

    protected override Animator? PlaceCard() => null;
}
