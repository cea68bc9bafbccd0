using System.Runtime.Serialization;

namespace K7.Rules;

/// <summary>
/// One link skill, the characters that it needs, and the part of the story that their cards must be from (0 for any).
/// </summary>
[DataContract]
public sealed class SkillLinkData
{
    public int mSkillLinkID; // of the master's table
    public int mSkillLinkGroupID; // of a group's skills a unit has one
    public int mSection;
    public string mOpDateTime = ""; // empty: always open
    public double mComedy; // what each kind of acting is multiplied by
    public double mAction;
    public double mSerious;
    public int mTartget1; // 0: nobody
    public int mTartget1Section;
    public int mTartget2;
    public int mTartget2Section;
    public int mTartget3;
    public int mTartget3Section;
    public int mTartget4;
    public int mTartget4Section;
    public int mTartget5;
    public int mTartget5Section;
    public int mTartget6;
    public int mTartget6Section;
}
