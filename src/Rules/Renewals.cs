namespace K7.Rules;

/// <summary>When what is counted by the day or the week begins anew. All dates are the server's.</summary>
public static class Renewals
{
    public static DateTime NextDay(DateTime now) => now.Date.AddDays(1);

    public static DateTime NextWeek(DateTime now) => Monday(now).AddDays(7);

    /// <summary>The day on which the week began.</summary>
    public static DateTime Monday(DateTime now) => now.Date.AddDays(-(((int)now.DayOfWeek + 6) % 7));

    /// <summary>Whether a program is held on a day.</summary>
    /// <param name="week">The days on which it is: from 64 for Sunday down to 1 for Saturday.</param>
    public static bool IsHeld(uint week, DateTime day) => (week & 64u >> (int)day.DayOfWeek) != 0;

    /// <summary>The next day on which a program is held, today left out.</summary>
    /// <inheritdoc cref="IsHeld"/>
    public static DateTime NextHeld(uint week, DateTime now) =>
        Enumerable.Range(1, 7).Select(days => now.Date.AddDays(days)).FirstOrDefault(day => IsHeld(week, day));

    /// <summary>The time of Los Angeles, by whose days videos are counted. Summer begins on March's second Sunday and ends on November's first, at 2 o'clock.</summary>
    public static DateTime Pacific(DateTime serverTime)
    {
        var winter = serverTime.AddHours(-9 - 8);
        var isSummer = winter >= Sunday(3, 14).AddHours(2) && winter < Sunday(11, 7).AddHours(1);
        return isSummer ? winter.AddHours(1) : winter;

        DateTime Sunday(int month, int latestDay)
        {
            DateTime latest = new(winter.Year, month, latestDay);
            return latest.AddDays(-(int)latest.DayOfWeek);
        }
    }
}
