using System.Globalization;

namespace K7.Game.Comm;

/// <summary>
/// The player's own clock. Dates of the server are Japan time and are compared as they come, with <see cref="AppUser.Date"/>;
/// all that a player reads is in the machine's zone, and is written here.
/// </summary>
public static class Utils
{
    public const string FORMAT_DATE = "MMM. dd, yyyy";
    public const string FORMAT_TIME = "HH:mm:ss";

    public static readonly TimeSpan JST_SPAN = TimeSpan.FromHours(-9);

    /// <summary>What the clock on the player's wall shows.</summary>
    public static DateTime Now => ToLocalDateTime(AppUser.Date);

    public static DateTime ToLocalDateTime(DateTime jst) => jst == default ? default
        : TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(jst + JST_SPAN, DateTimeKind.Utc), AppUser.Clock.LocalTimeZone);

    public static string ToShortDateString(DateTime datetime) => ToText(datetime, FORMAT_DATE);

    public static string ToShortTimeString(DateTime datetime) => ToText(datetime, FORMAT_TIME);

    /// <summary>"Jan. 04, 2027".</summary>
    public static string ToLocalDateString(DateTime jst) => ToLocalString(jst, FORMAT_DATE);

    public static string ToLocalTimeString(DateTime jst) => ToLocalString(jst, FORMAT_TIME);

    public static string ToLocalDateTimeString(DateTime jst) => $"{ToLocalDateString(jst)} {ToLocalTimeString(jst)}".Trim();

    /// <param name="pattern">Each screen has its own, by what there is room for.</param>
    public static string ToLocalString(DateTime jst, string pattern) => ToText(ToLocalDateTime(jst), pattern);

    /// <inheritdoc cref="ToLocalString(DateTime, string)"/>
    /// <param name="jst">As the server's tables and replies spell it.</param>
    public static string ToLocalString(string? jst, string pattern) => ToLocalString(SysRequest.StringToDate(jst), pattern);

    /// <summary>A date that could not be read shows as nothing.</summary>
    private static string ToText(DateTime date, string format) =>
        date == default ? "" : date.ToString(format, CultureInfo.InvariantCulture);
}
