namespace K7.Rules;

/// <summary>The three coloured boxes that an event lets the player draw from: what is in them, and what draws cost.</summary>
public static class PrizeBoxes
{
    public const int Colours = 3;
    public const int MostForOne = 9_999_999, MostForSeveral = 99_999_999;

    private const int LeastAtOnce = 2, MostAtOnce = 10;

    /// <summary>Whether the player has emptied the box.</summary>
    public static bool IsEmptied(ReadOnlySpan<UEventDudiduvObject> boxes, int eventId, int type)
    {
        var isEmptied = false;
        foreach (var box in boxes)
        {
            if (box.event_id != eventId || box.dudiduv_type != type)
                continue;
            if (box.complete_flag == 0)
                return false;
            isEmptied = true;
        }
        return isEmptied;
    }

    /// <summary>What is in a colour's box now, both from 1. When all three are empty, three others take their places.</summary>
    public static int TypeOf(ReadOnlySpan<UEventDudiduvObject> boxes, int eventId, int colour) =>
        IsEmptied(boxes, eventId, 1) && IsEmptied(boxes, eventId, 2) && IsEmptied(boxes, eventId, 3) ? Colours + colour : colour;

    /// <param name="filling">Which time the box is filled, from 1. It costs more each time.</param>
    public static long PriceOfOne(MEventDudiduvObject box, int filling) => Math.Min(Once(box, filling), MostForOne);

    /// <summary>
    /// Several draws at once are as many as there are points and prizes for, but for one there is another button.
    /// </summary>
    public static int Several(MEventDudiduvObject box, int filling, long points, int prizesLeft) =>
        (int)Math.Clamp(Math.Min(Once(box, filling) is not 0 and var once ? points / once : 0, prizesLeft),
            LeastAtOnce, MostAtOnce);

    public static long PriceOfSeveral(MEventDudiduvObject box, int filling, long points, int prizesLeft) =>
        Math.Min(Once(box, filling) * Several(box, filling, points, prizesLeft), MostForSeveral);

    private static long Once(MEventDudiduvObject box, int filling) =>
        box.consume_once + (box.loop_flag == 1 && filling > 1 ? (filling - 1L) * box.add_point : 0);
}
