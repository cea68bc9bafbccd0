namespace K7.Game;

/// <summary>Ends the episode with the card that promises more.</summary>
public sealed class StoryCommandStoryContinue(StoryScenarioData row) : StoryCommandEnding(row)
{
    protected override Animator? PlaceCard() =>
        Place<StoryContinueMain>(SysPath.Prefab.UI.StoryMain.Path_StoryMain_Continue)?.storyContinue;
}
