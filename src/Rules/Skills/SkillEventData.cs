using System.Runtime.Serialization;

namespace K7.Rules;

/// <summary>One link skill of an event and the bloom groups that it needs.</summary>
[DataContract]
public sealed class SkillEventData
{
    public int mSkillEventID; // of the master's table
    public double mComedy; // what each kind of acting is multiplied by
    public double mAction;
    public double mSerious;
    public int mTartget1; // 0: none
    public int mTartget2;
    public int mTartget3;
    public int mTartget4;
    public int mTartget5;
    public int mTartget6;
}
