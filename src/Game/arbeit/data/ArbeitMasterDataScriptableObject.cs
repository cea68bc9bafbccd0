/*
 * Keeps the play times as authored rows; timeList is null until it is filled, and Clear leaves one
 * null slot.
 */
namespace K7.Game;

/// <summary>How long a tap game lasts.</summary>
public sealed class ArbeitMasterDataScriptableObject
{
    [Authored] public ArbeitMasterGameTimeData[]? timeList;

    public void TimeAdd(ArbeitMasterGameTimeData time) => RecordSlots.Add(ref timeList!, time);

    public void Clear() => timeList = new ArbeitMasterGameTimeData[1];
}

[Authored]
public sealed class ArbeitMasterGameTimeData
{
    public float gameTime;
}
