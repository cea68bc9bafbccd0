using System.Runtime.Serialization;

namespace K7.Rules;

/// <summary>One skill: the kinds of acting that it works for, and its effects, which other skills may share.</summary>
[DataContract]
public sealed class SkillStarData
{
    public int mSkillStartID; // of the master's table
    public bool mComedy;
    public bool mAction;
    public bool mSerious;
    public int mEffectType;
}
