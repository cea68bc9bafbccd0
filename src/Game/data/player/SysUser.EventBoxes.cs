namespace K7.Game;

/// <summary>The boxes that events let the player draw from: what is in them, how much is left, and what a draw costs.</summary>
public static partial class SysUser
{
    private const int LeastAtOnce = 2, MostAtOnce = 10;

    /// <summary>Whether the player has emptied the box.</summary>
    public static bool BoxCompleteCheck(int eventId_, Sys.DudiduvType dudiduvType_)
    {
        var isComplete = false;
        foreach (var row in Instance.u_event_dudiduv ?? [])
        {
            if (row.event_id != eventId_ || row.dudiduv_type != (int)dudiduvType_)
                continue;
            if (row.complete_flag == 0)
                return false;
            isComplete = true;
        }
        return isComplete;
    }

    /// <summary>What is in a coloured box now. When all three are empty, three others take their places.</summary>
    public static Sys.DudiduvType GetEventDudiduvType(int eventId_, Sys.DudiduvBox dudiduvBox_)
    {
        if (dudiduvBox_ == Sys.DudiduvBox.None)
            return Sys.DudiduvType.None;
        var isSecondRound = BoxCompleteCheck(eventId_, Sys.DudiduvType.BoxA)
            && BoxCompleteCheck(eventId_, Sys.DudiduvType.BoxB)
            && BoxCompleteCheck(eventId_, Sys.DudiduvType.BoxC);
        return (isSecondRound ? Sys.DudiduvType.BoxD : Sys.DudiduvType.BoxA) + (dudiduvBox_ - Sys.DudiduvBox.Red);
    }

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
        long once = masterObj_.consume_once;
        if (masterObj_.loop_flag == 1 && userObj_ is [{ loop_count: > 1 } box, ..])
            once += (box.loop_count - 1L) * masterObj_.add_point;
        return single_
            ? Math.Min(once, Sys.DudiduvOnceConsumeLimitPoint)
            : Math.Min(GetConsumePt(eventId_, once, dudiduvBox_), Sys.DudiduvMultiConsumeLimitPoint);
    }

    private static (int Event, int Type) KeyOf(int event_id, Sys.DudiduvBox box) =>
        (event_id, (int)GetEventDudiduvType(event_id, box));

    /// <summary>
    /// Several draws at once are as many as there are points and prizes for, but for one alone there is another button.
    /// </summary>
    private static long GetConsumePt(int eventId_, long oncePt_, Sys.DudiduvBox dudiduvBox_)
    {
        var draws = oncePt_ == 0 ? 0 : GetRemainingEventPoint(eventId_) / oncePt_;
        draws = Math.Min(draws, GetPlayGachaCount(eventId_, dudiduvBox_));
        return oncePt_ * Math.Clamp(draws, LeastAtOnce, MostAtOnce);
    }
}
