using K7.Server.Events;

namespace K7.Server.Home;

/// <summary>
/// What members say on a birthday or in a season comes back every year. The first day stays as it is, since its year names the
/// sheet with the voices; the last one is that of the season which has begun last.
/// </summary>
internal static class SeasonalLines
{
    /// <summary>
    /// So many hours before the server's day the line has to be there: the easternmost clocks are 5 ahead, and a game reads the
    /// lines once in a day of the server's. It holds each back until the player's own day.
    /// </summary>
    private const int MostAhead = 24 + 5;

    public static MVoiceObject[] At(MVoiceObject[] lines, DateTime now) => Array.ConvertAll(lines, line =>
        YearsOf(line, now) is > 0 and var years
            ? DatedTables.With(line, copy => copy.ed_date = ServerClock.Text(ServerClock.Parse(line.ed_date)!.Value.AddYears(years)))
            : line);

    /// <summary>Another number whenever a season has begun, so that clients ask for the lines anew.</summary>
    public static int Begun(MVoiceObject[] lines, DateTime now) => lines.Sum(line => YearsOf(line, now));

    /// <summary>How many years after the first one the line's season has begun last, for whoever's day begins first.</summary>
    private static int YearsOf(MVoiceObject line, DateTime now)
    {
        now = now.AddHours(MostAhead);
        if (ServerClock.Parse(line.op_date) is not { } first || !(ServerClock.Parse(line.ed_date) < now))
            return 0;
        var years = now.Year - first.Year;
        return first.AddYears(years) <= now ? years : years - 1;
    }
}
