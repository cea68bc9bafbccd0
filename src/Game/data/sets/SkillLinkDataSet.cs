namespace K7.Game;

/// <summary>What cards can do together, ascending by the skills' numbers.</summary>
[Authored]
public sealed class SkillLinkDataSet
{
    public List<SkillLinkData> skillLinkDataList = [];

    public void Add(SkillLinkData row) => skillLinkDataList.Add(row);

    public void Clear() => skillLinkDataList = [];
}
