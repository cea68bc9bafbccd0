/*
 * Gathers an episode's sheets in one list, which Add fills and Clear replaces with a new one.
 */
namespace K7.Game;

/// <summary>The sheets of an episode.</summary>
[Authored]
public sealed class StoryScenarioDataSet : DataSet
{
    public List<StoryScenarioDataList> storyScenarioDataList = [];

    public void Add(object sheet) => AddTo(storyScenarioDataList, sheet);

    public void Clear() => storyScenarioDataList = [];
}
