namespace K7.Game;

/// <summary>What an event's cards can do together, ascending by the skills' numbers.</summary>
[Authored]
public sealed class SkillEventDataSet
{
    public List<SkillEventData> skillEventDataList = [];

    public void Add(SkillEventData row) => skillEventDataList.Add(row);

    public void Clear() => skillEventDataList = [];
}
