/*
 * Holds the authored tables of an area: targets in timed groups, the lanes, and for each place the
 * rates of its kinds and sequences, with the props of the sequences. Rows refer to each other by
 * ids such as spotId, kindId and sequenceId. Each Add hands its array by reference to RecordSlots,
 * which can thus put a new array in its place, so don't keep an old reference across an Add.
 */
namespace K7.Game;

/// <summary>The tap games of an area: what rises when and where, and what the pair does meanwhile.</summary>
public sealed class ArbeitDataScriptableObject
{
    [Authored] public ArbeitSpotSheetData[] sheetList = [];
    [Authored] public ArbeitLaneData[] laneList = [];
    [Authored] public ArbeitSpotRateData[] rateList = [];
    [Authored] public ArbeitFluxRateData[] fluxRateList = [];
    [Authored] public ArbeitFluxPathData[] fluxPathList = [];

    public void SheetAdd(ArbeitSpotSheetData sheet) => RecordSlots.Add(ref sheetList!, sheet);

    public void LaneAdd(ArbeitLaneData lane) => RecordSlots.Add(ref laneList!, lane);

    public void RateAdd(ArbeitSpotRateData rates) => RecordSlots.Add(ref rateList!, rates);

    public void FluxRateAdd(ArbeitFluxRateData rates) => RecordSlots.Add(ref fluxRateList!, rates);

    public void FluxPathAdd(ArbeitFluxPathData props) => RecordSlots.Add(ref fluxPathList!, props);

    /// <summary>
    /// Leaves one null slot in each table, not an empty array: the length is 1, and a loop run
    /// before anything is added meets null.
    /// </summary>
    public void Clear() =>
        (sheetList, laneList, rateList, fluxRateList, fluxPathList) = ([null!], [null!], [null!], [null!], [null!]);
}

/// <summary>
/// The groups of targets for one place and one kind; ArbeitRateData bears a kindId as well, with
/// its rate.
/// </summary>
[Authored]
public sealed class ArbeitSpotSheetData
{
    public int spotId;
    public int kindId;
    public ArbeitAppearTimeDetailData[] sheetData = [];

    public void Add(ArbeitAppearTimeDetailData group) => RecordSlots.Add(ref sheetData!, group);

    public void Clear() => sheetData = [null!];
}

/// <summary>Targets that appear together.</summary>
[Authored]
public sealed class ArbeitAppearTimeDetailData
{
    public float appearTime;
    public ArbeitDetailData[] lineData = [];

    public void Add(ArbeitDetailData target) => RecordSlots.Add(ref lineData!, target);

    public void Clear() => lineData = [null!];
}

/// <summary>One target.</summary>
[Authored]
public sealed class ArbeitDetailData
{
    public int laneId;
    public float scale;
    public float speed; // the seconds from its lane to the top of the screen
    public int patternId; // 1 rises straight, 2 sways, 3 rises in pulses
    public float radius; // how far it sways, or the most it rises in a thirtieth of a second
    public float laps;
    public int colorId;
    public int coinNum;
    public int itemCount;
    public float coinRate;
    public float itemRate;
}

/// <summary>
/// The position of a lane, under the laneId that a target also carries.
/// </summary>
[Authored]
public sealed class ArbeitLaneData
{
    public int laneId;
    public Vector2 pos;
}

/// <summary>
/// The weight shared by the rates of kinds and of sequences; the derived types only add which one
/// it belongs to.
/// </summary>
[Authored]
public class ArbeitRateDataBase
{
    public float rate;
}

[Authored]
public sealed class ArbeitRateData : ArbeitRateDataBase
{
    public int kindId;
}

[Authored]
public sealed class ArbeitFluxSequenceRateData : ArbeitRateDataBase
{
    public int sequenceId;
}

[Authored]
public sealed class ArbeitSpotRateData
{
    public int spotId;
    public ArbeitRateData[] rateData = [];

    public void Add(ArbeitRateData rate) => RecordSlots.Add(ref rateData!, rate);

    public void Clear() => rateData = [null!];
}

/// <summary>
/// ArbeitDataSpot reads these to decide what to download: an entry with a rate of 1 or more brings
/// all three of its sequences, one with 0.5 brings none.
/// </summary>
[Authored]
public sealed class ArbeitFluxRateData
{
    public int spotId;
    public ArbeitFluxSequenceRateData[] rateData = [];

    public void Add(ArbeitFluxSequenceRateData rate) => RecordSlots.Add(ref rateData!, rate);

    public void Clear() => rateData = [null!];
}

/// <summary>
/// The props of one sequence. ArbeitDataSpot downloads them for every entry, whatever rate the
/// sequence has.
/// </summary>
[Authored]
public sealed class ArbeitFluxPathData
{
    public int sequenceId;
    public ArbeitFluxResourcePathData[] dataList = [];

    public void Add(ArbeitFluxResourcePathData prop) => RecordSlots.Add(ref dataList!, prop);

    public void Clear() => dataList = [null!];
}

/// <summary>A prop of the sequences.</summary>
[Authored]
public sealed class ArbeitFluxResourcePathData
{
    public string parentPath = "";
    public string resourcePath = "";
    public string objectName = "";

    /// <summary>
    /// Adds the ending only if it occurs nowhere in the path: "a/b" becomes "a/b.prefab", while
    /// "a/b.prefab" stays as it is. The case of the letters counts.
    /// </summary>
    public string TemplatePath =>
        resourcePath.Contains(".prefab", StringComparison.Ordinal) ? resourcePath : resourcePath + ".prefab";
}
