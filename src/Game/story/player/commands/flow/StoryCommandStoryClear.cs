namespace K7.Game;

/// <summary>Ends the episode with the card that says so.</summary>
public sealed class StoryCommandStoryClear(StoryScenarioData row) : StoryCommandEnding(row)
{
    protected override Animator? PlaceCard() =>
        Place<StoryClearMain>(SysPath.Prefab.UI.StoryMain.Path_StoryMain_Clear)?.storyClear;
}
