/*
 * Works out the state of each spot from the player's rows, the lessons and the current act.
 * CreateCollection goes through the spots in order, since whether one is new depends on the one
 * before it. The result is a snapshot: status does not change afterwards.
 */
namespace K7.Game;

/// <summary>A spot as the player finds it on arriving at the map.</summary>
public sealed class OutingMapSpotData(
    Sys.OutingSpot spot, OutingMapSpotData.SpotStatus status, OutingMapLessonData? lesson, OutingMapActData? act)
{
    public static readonly SpotStatus[] openStatusList =
        [SpotStatus.Clear, SpotStatus.New, SpotStatus.Unlessoned, SpotStatus.Open];

    public readonly SpotStatus status = status;

    public enum SpotStatus
    {
        Clear,
        New, // the spot before is cleared, and the map is about to open this one
        Unlessoned, // open, but its lesson was never cleared
        Open,
        Close,
    }

    public Sys.OutingSpot OutingSpot => spot;

    public OutingMapLessonData? OutingMapLessonData => lesson;

    /// <summary>Nothing when the act is at another spot.</summary>
    public OutingMapActData? OutingMapActData => act;

    /// <summary>
    /// Includes a spot that is new; use IsOpenWithoutNew where it must already have been opened.
    /// </summary>
    public bool IsOpen => openStatusList.Contains(status);

    public bool IsOpenWithoutNew => IsOpen && !IsNew;

    public bool IsClear => status == SpotStatus.Clear;

    public bool IsNew => status == SpotStatus.New;

    public bool IsUnlessoned => status == SpotStatus.Unlessoned;

    public bool IsAct => act is { IsOccured: true };

    public static OutingMapSpotDataCollection CreateCollection(int eventId, OutingMapEventData eventData)
    {
        var rows = SysUser.GetEventOutingSpotList(eventId);
        var lessons = OutingMapLessonData.CreateList(eventData.ProgramId);
        var act = new OutingMapActData(eventData);
        var spots = new List<OutingMapSpotData>();
        foreach (var spot in Enum.GetValues<Sys.OutingSpot>())
        {
            var lesson = lessons.Find(one => one.SpotId == (int)spot);
            // The order of the cases matters. An ended event opens everything, a cleared spot
            // stays cleared whatever its open flag, and the first spot needs no flag. That also
            // means spots[^1] in the last case has an element to read. With spot 1 cleared and no
            // flags on the rest, spot 2 becomes New, and spots 3 and 4 become Close because the
            // one before each is not cleared.
            var status = rows.Find(row => row.spot_id == (int)spot) switch
            {
                _ when eventData.IsEventEnd => SpotStatus.Open,
                { clear_flag: 1 } => SpotStatus.Clear,
                _ when spot == Sys.OutingSpot.First => SpotStatus.Open,
                { open_flag: 1 } => lesson?.ClearCount > 0 ? SpotStatus.Open : SpotStatus.Unlessoned,
                _ => spots[^1].IsClear ? SpotStatus.New : SpotStatus.Close,
            };
            // An act bound to spot 3 goes to spot 3 alone. One bound to no spot goes to all four,
            // as does the empty act, for which IsAct is false.
            spots.Add(new(spot, status, lesson, eventData.IsEventEnd || (act.OccuredSpot ?? spot) == spot ? act : null));
        }
        return new(spots);
    }
}
