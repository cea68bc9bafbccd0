using System.Globalization;

namespace K7.Game.Comm;

/// <summary>
/// The player's own clock. Dates of the server are Japan time and are compared as they come, with <see cref="AppUser.Date"/>;
/// all that a player reads is in the machine's zone, and is written here.
/// </summary>
public static class Utils
{
    public const string FORMAT_DATE = "MMM. dd, yyyy";
    public const string FORMAT_TIME = "HH:mm";

    public static readonly TimeSpan JST_SPAN = TimeSpan.FromHours(-9);

    private const string FORMAT_DAY = "MMM. dd";

    /// <summary>Further away than this, a day without its year could be taken for another.</summary>
    private static readonly TimeSpan s_halfAYear = TimeSpan.FromDays(183);

    /// <summary>What the clock on the player's wall shows.</summary>
    public static DateTime Now => ToLocalDateTime(AppUser.Date);

    public static DateTime ToLocalDateTime(DateTime jst) => jst == default ? default
        : TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(jst + JST_SPAN, DateTimeKind.Utc), AppUser.Clock.LocalTimeZone);

    public static string ToShortDateString(DateTime datetime) => ToText(datetime, FORMAT_DATE);

    public static string ToShortTimeString(DateTime datetime) => ToText(datetime, FORMAT_TIME);

    /// <summary>"Jan. 04, 2027", for a day that stands for itself, such as that of a purchase.</summary>
    public static string ToLocalDateString(DateTime jst) => ToText(ToLocalDateTime(jst), FORMAT_DATE);

    /// <summary>"Jan. 04", with the year where that isn't plain.</summary>
    public static string ToLocalDayString(DateTime jst)
    {
        var local = ToLocalDateTime(jst);
        return ToText(local, (local - Now).Duration() < s_halfAYear ? FORMAT_DAY : FORMAT_DATE);
    }

    public static string ToLocalTimeString(DateTime jst) => ToText(ToLocalDateTime(jst), FORMAT_TIME);

    /// <summary>"Jan. 04 23:59": how every moment is written.</summary>
    public static string ToLocalDateTimeString(DateTime jst) => $"{ToLocalDayString(jst)} {ToLocalTimeString(jst)}".Trim();

    /// <inheritdoc cref="ToLocalDateTimeString(DateTime)"/>
    /// <param name="jst">As the server's tables and replies spell it.</param>
    public static string ToLocalDateTimeString(string? jst) => ToLocalDateTimeString(SysRequest.StringToDate(jst));

    /// <summary>A date that could not be read shows as nothing.</summary>
    private static string ToText(DateTime date, string format) =>
        date == default ? "" : date.ToString(format, CultureInfo.InvariantCulture);
}
