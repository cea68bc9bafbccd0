namespace K7.Game;

/// <summary>What lead skills do.</summary>
[Authored]
public sealed class SkillStarDataSet : DataSet
{
    public List<SkillStarData> skillStarDataList = [];
    public List<SkillStarEffectData> skillStarEffectDataList = [];

    public void Add(object row) => _ = AddTo(skillStarDataList, row) || AddTo(skillStarEffectDataList, row);

    public void Clear()
    {
        skillStarDataList = [];
        skillStarEffectDataList = [];
    }
}
