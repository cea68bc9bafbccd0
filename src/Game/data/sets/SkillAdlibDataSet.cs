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

/// <summary>
/// One skill: the kinds of acting that it works for, its effects and its chances, which other skills may share.
/// </summary>
[Authored]
public sealed class SkillAdlibData
{
    public int mSkillAdlibID; // of the master's table
    public bool mComedy;
    public bool mAction;
    public bool mSerious;
    public int mEffectId;
    public int mRateId;
}

/// <summary>How often a skill works at one level.</summary>
[Authored]
public sealed class SkillAdlibLevelProbabilityData
{
    public int mRateId;
    public int mSkillLevel;
    public double mRate; // in percent
}

/// <summary>How strong a skill is at one level.</summary>
[Authored]
public sealed class SkillAdlibLevelEffectData
{
    public int mEffectId;
    public int mSkillLevel;
    public string mStringId = ""; // number of the text (Cmn) that tells it
    public double mEffectValue;
}
