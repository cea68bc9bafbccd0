namespace K7.Game;

/// <summary>The boxes that events let the player draw from: what is in them, how much is left, and what a draw costs.</summary>
public static partial class SysUser
{
    /// <summary>Whether the player has emptied the box.</summary>
    public static bool BoxCompleteCheck(int eventId_, Sys.DudiduvType dudiduvType_) =>
        PrizeBoxes.IsEmptied(Instance.u_event_dudiduv, eventId_, (int)dudiduvType_);

    /// <summary>What is in a coloured box now. When all three are empty, three others take their places.</summary>
    public static Sys.DudiduvType GetEventDudiduvType(int eventId_, Sys.DudiduvBox dudiduvBox_) =>
        dudiduvBox_ == Sys.DudiduvBox.None
            ? Sys.DudiduvType.None
            : (Sys.DudiduvType)PrizeBoxes.TypeOf(Instance.u_event_dudiduv, eventId_, (int)dudiduvBox_);

    /// <summary>What the player did with the box; nothing when there is no such row of any box.</summary>
    public static List<UEventDudiduvObject>? GetEventDudiduvObjectList(int eventId_, Sys.DudiduvBox dudiduvBox_) =>
        Instance.u_event_dudiduv is { Length: > 0 } rows
            ? Rows.FindAll(rows, KeyOf(eventId_, dudiduvBox_), row => (row.event_id, row.dudiduv_type))
            : null;

    /// <summary>What the player drew from the box; nothing when there is no such row of any box.</summary>
    public static List<UEventDudiduvSheetObject>? GetEventDudiduvSheetObjectList(int eventId_, Sys.DudiduvBox dudiduvBox_) =>
        Instance.u_event_dudiduv_sheet is { Length: > 0 } rows
            ? Rows.FindAll(rows, KeyOf(eventId_, dudiduvBox_), row => (row.event_id, row.dudiduv_type))
            : null;

    /// <summary>The draws made. How many there are in all says <see cref="SysMaster.GetMaxGachaCount"/>.</summary>
    public static int GetMaxGachaCount(int eventId_, Sys.DudiduvBox dudiduvBox_) => Rows.Sum(
        Instance.u_event_dudiduv_sheet,
        KeyOf(eventId_, dudiduvBox_),
        row => (row.event_id, row.dudiduv_type),
        row => row.count);

    /// <summary>The draws left.</summary>
    public static int GetPlayGachaCount(int eventId_, Sys.DudiduvBox dudiduvBox_) =>
        SysMaster.GetMaxGachaCount(eventId_, dudiduvBox_) - GetMaxGachaCount(eventId_, dudiduvBox_);

    /// <summary>The event points that one draw or several at once cost. A box that was filled again costs more.</summary>
    /// <param name="userObj_">What <see cref="GetEventDudiduvObjectList"/> says of the box.</param>
    public static long GetEventDudiduvConsumePoint(
        MEventDudiduvObject masterObj_,
        List<UEventDudiduvObject>? userObj_,
        int eventId_,
        Sys.DudiduvBox dudiduvBox_,
        bool single_)
    {
        var filling = userObj_ is [var box, ..] ? box.loop_count : 1;
        return single_
            ? PrizeBoxes.PriceOfOne(masterObj_, filling)
            : PrizeBoxes.PriceOfSeveral(
                masterObj_, filling, GetRemainingEventPoint(eventId_), GetPlayGachaCount(eventId_, dudiduvBox_));
    }

    /// <summary>The event points that a single draw costs now; 0 when the event has no such box.</summary>
    public static long PriceOfDraw(int eventId, Sys.DudiduvBox box) => SysMaster.GetEventDudiduvObject(eventId, box) is { } kind
        ? GetEventDudiduvConsumePoint(kind, GetEventDudiduvObjectList(eventId, box), eventId, box, single_: true)
        : 0;

    private static (int Event, int Type) KeyOf(int event_id, Sys.DudiduvBox box) =>
        (event_id, (int)GetEventDudiduvType(event_id, box));
}
