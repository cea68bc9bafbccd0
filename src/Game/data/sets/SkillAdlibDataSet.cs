namespace K7.Game;

/// <summary>What ad-lib skills do.</summary>
[Authored]
public sealed class SkillAdlibDataSet : DataSet
{
    public List<SkillAdlibData> skillAdlibDataList = [];
    public List<SkillAdlibLevelProbabilityData> skillAdlibLevelProbabilityDataList = [];
    public List<SkillAdlibLevelEffectData> skillAdlibLevelEffectDataList = [];

    public void Add(object row) =>
        _ = AddTo(skillAdlibDataList, row)
            || AddTo(skillAdlibLevelProbabilityDataList, row)
            || AddTo(skillAdlibLevelEffectDataList, row);

    public void Clear()
    {
        skillAdlibDataList = [];
        skillAdlibLevelProbabilityDataList = [];
        skillAdlibLevelEffectDataList = [];
    }
}
