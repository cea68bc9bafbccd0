using System.Runtime.Serialization;

namespace K7.Rules;

/// <summary>How often a skill works at one level.</summary>
[DataContract]
public sealed class SkillAdlibLevelProbabilityData
{
    public int mRateId;
    public int mSkillLevel;
    public double mRate; // in percent
}
