using System.Runtime.Serialization;

namespace K7.Rules;

/// <summary>
/// One skill: the kinds of acting that it works for, its effects and its chances, which other skills may share.
/// </summary>
[DataContract]
public sealed class SkillAdlibData
{
    public int mSkillAdlibID; // of the master's table
    public bool mComedy;
    public bool mAction;
    public bool mSerious;
    public int mEffectId;
    public int mRateId;
}
