namespace K7.Game;

/// <summary>What lead skills do.</summary>
[Authored]
public sealed class SkillStarDataSet : DataSet
{
    public List<SkillStarData> skillStarDataList = [];
    public List<SkillStarEffectData> skillStarEffectDataList = [];

    /// <summary>The last level of a lead skill; 0 for none.</summary>
    public int MaxLevel(int? skillId) =>
        new SkillBook { Leads = skillStarDataList, LeadEffects = skillStarEffectDataList }.LeadMax(skillId);

    public void Add(object row) => _ = AddTo(skillStarDataList, row) || AddTo(skillStarEffectDataList, row);

    public void Clear()
    {
        skillStarDataList = [];
        skillStarEffectDataList = [];
    }
}
