namespace K7.Game;

/// <summary>One kind of stamina: what the server last said, and what time has given back since.</summary>
/// <param name="Points">Points at the moment of the reply; an item can lift them above the maximum.</param>
/// <param name="Next">Seconds from that moment to the next point.</param>
/// <param name="Period">Seconds between two points.</param>
internal readonly record struct Stamina(int Points, int Next, int Period, DateTime At)
{
    public int PointsAt(DateTime now, int max)
    {
        if (Points >= max)
            return Points;
        var sinceFirst = (now - At).TotalSeconds - Next;
        var gained = sinceFirst < 0 ? 0 : 1 + (int)Math.Min(sinceFirst / Period, max);
        return Math.Min(Points + gained, max);
    }

    public int SecondsToNext(DateTime now)
    {
        var sinceFirst = (now - At).TotalSeconds - Next;
        return (int)(sinceFirst < 0 ? -sinceFirst : Period - sinceFirst % Period);
    }

    public int SecondsToFull(DateTime now, int max)
    {
        var missing = max - PointsAt(now, max);
        return missing <= 0 ? 0 : SecondsToNext(now) + (missing - 1) * Period;
    }
}
