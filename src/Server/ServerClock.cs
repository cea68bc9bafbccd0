using System.Globalization;

namespace K7.Server;

/// <summary>
/// The server's time: Japan's, in whole seconds, and never earlier than it was, whatever the machine's clock does.
/// </summary>
internal sealed class ServerClock(ServerSwitches switches, TimeProvider time)
{
    private const string Format = "yyyy-MM-dd HH:mm:ss";

    private long _last;

    public DateTime Now
    {
        get
        {
            var now = (time.GetUtcNow().UtcDateTime + TimeSpan.FromHours(9) + switches.ClockAhead).Ticks;
            KeepAbove(now - now % TimeSpan.TicksPerSecond);
            return new DateTime(Interlocked.Read(ref _last));
        }
    }

    /// <summary>Goes on from a moment that was told to players before the server started.</summary>
    public void KeepAbove(long ticks)
    {
        var last = Interlocked.Read(ref _last);
        while (ticks > last)
        {
            var found = Interlocked.CompareExchange(ref _last, ticks, last);
            if (found == last)
                return;
            last = found;
        }
    }

    /// <summary>A moment as replies and tables spell it.</summary>
    public static string Text(DateTime date) => date.ToString(Format, CultureInfo.InvariantCulture);

    /// <summary>The moment that a text of a table or record names, or null when it names none.</summary>
    public static DateTime? Parse(string? text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;
}
