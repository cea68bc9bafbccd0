using System.Runtime.Serialization;

namespace K7.Rules;

/// <summary>How strong a skill is at one level.</summary>
[DataContract]
public sealed class SkillAdlibLevelEffectData
{
    public int mEffectId;
    public int mSkillLevel;
    public string mStringId = ""; // number of the text (Cmn) that tells it
    public double mEffectValue;
}
