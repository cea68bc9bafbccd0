/*
 * Gives each pair its pairId, by which ArbeitDataChara then finds their talk; relationList may be
 * null, and Clear leaves one null slot.
 */
namespace K7.Game;

/// <summary>How every two members get along.</summary>
public sealed class ArbeitTalkMasterDataScriptableObject
{
    [Authored] public ArbeitTalkRelationData[]? relationList;

    public void RelationAdd(ArbeitTalkRelationData relation) => RecordSlots.Add(ref relationList!, relation);

    public void Clear() => relationList = new ArbeitTalkRelationData[1];
}

[Authored]
public sealed class ArbeitTalkRelationData
{
    public int pairId;
    public int charaLeftId;
    public int charaRightId;
    public string relation = "";
}
