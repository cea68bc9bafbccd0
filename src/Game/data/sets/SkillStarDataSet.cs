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

/// <summary>One skill: the kinds of acting that it works for, and its effects, which other skills may share.</summary>
[Authored]
public sealed class SkillStarData
{
    public int mSkillStartID; // of the master's table
    public bool mComedy;
    public bool mAction;
    public bool mSerious;
    public int mEffectType;
}

/// <summary>An effect at one level of the skill.</summary>
[Authored]
public sealed class SkillStarEffectData
{
    public int mEffectTypeId;
    public int mSkillLevel;
    public double mEffectValue;
    public string mTargetType = ""; // numbers of what it raises, with commas
    public string mStringId = ""; // number of the text (Cmn) that tells how strong it is
}
