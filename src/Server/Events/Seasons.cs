using System.Diagnostics.CodeAnalysis;

namespace K7.Server.Events;

/// <summary>
/// Offers that end on a day of the year. They pause for a month and come again, every year, since nobody edits a world that is
/// out.
/// </summary>
internal static class Seasons
{
    /// <summary>The date of an offer, in the year in which the offer ends next or ended last month.</summary>
    /// <param name="end">When the offer ended the first time.</param>
    [return: NotNullIfNotNull(nameof(date))]
    public static string? Date(string? date, string? end, DateTime now)
    {
        if (ServerClock.Parse(date) is not { } first || ServerClock.Parse(end) is not { } last)
            return date;
        var years = 0;
        while (last.AddYears(years).AddMonths(1) <= now)
            years++;
        return ServerClock.Text(first.AddYears(years));
    }
}
