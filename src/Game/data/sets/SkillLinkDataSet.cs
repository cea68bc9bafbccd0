namespace K7.Game;

/// <summary>What cards can do together, ascending by the skills' numbers.</summary>
[Authored]
public sealed class SkillLinkDataSet
{
    public List<SkillLinkData> skillLinkDataList = [];

    public void Add(SkillLinkData row) => skillLinkDataList.Add(row);

    public void Clear() => skillLinkDataList = [];
}

/// <summary>
/// One link skill, the characters that it needs, and the part of the story that their cards must be from (0 for any).
/// </summary>
[Authored]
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
