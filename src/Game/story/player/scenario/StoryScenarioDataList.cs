namespace K7.Game;

/// <summary>One sheet of rows.</summary>
[Authored]
public sealed class StoryScenarioDataList
{
    public string mSheetName = "";
    public List<StoryScenarioData>? mScenarioDataList;
}
