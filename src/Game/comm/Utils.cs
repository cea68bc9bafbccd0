using System.Globalization;

namespace K7.Game.Comm;

/// <summary>Shows the server's dates, which are Japan time, in the player's own zone.</summary>
public static class Utils
{
    public const string FORMAT_DATE = "MMM. dd, yyyy";
    public const string FORMAT_TIME = "HH:mm:ss";

    public static readonly TimeSpan JST_SPAN = TimeSpan.FromHours(-9);

    public static DateTime ToLocalDateTime(DateTime jst) =>
        jst == default ? default : DateTime.SpecifyKind(jst + JST_SPAN, DateTimeKind.Utc).ToLocalTime();

    public static string ToShortDateString(DateTime datetime) => ToText(datetime, FORMAT_DATE);

    public static string ToShortTimeString(DateTime datetime) => ToText(datetime, FORMAT_TIME);

    public static string ToLocalDateString(DateTime jst) => ToText(ToLocalDateTime(jst), FORMAT_DATE);

    public static string ToLocalTimeString(DateTime jst) => ToText(ToLocalDateTime(jst), FORMAT_TIME);

    public static string ToLocalDateTimeString(DateTime jst) => ToText(ToLocalDateTime(jst), $"{FORMAT_DATE} {FORMAT_TIME}");

    /// <summary>A date that could not be read shows as nothing.</summary>
    private static string ToText(DateTime date, string format) =>
        date == default ? "" : date.ToString(format, CultureInfo.InvariantCulture);
}
