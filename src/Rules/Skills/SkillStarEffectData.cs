using System.Runtime.Serialization;

namespace K7.Rules;

/// <summary>An effect at one level of the skill.</summary>
[DataContract]
public sealed class SkillStarEffectData
{
    public int mEffectTypeId;
    public int mSkillLevel;
    public double mEffectValue;
    public string mTargetType = ""; // numbers of what it raises, with commas
    public string mStringId = ""; // number of the text (Cmn) that tells how strong it is
}
