using System.Globalization;

namespace K7.Server;

/// <summary>
/// The server's time: Japan's, in whole seconds. When the machine's clock turns out to have been ahead, players keep the date
/// that they were told until the machine's next midnight, so that no day comes twice. A clock that is put back by less than an
/// hour stands still meanwhile. One whose battery was empty will be put right, so until then days follow on the last that was told.
/// </summary>
internal sealed class ServerClock(ServerSwitches switches, TimeProvider time)
{
    private const string Format = "yyyy-MM-dd HH:mm:ss";

    /// <summary>Before this game was made, no clock was right.</summary>
    private static readonly DateTime Earliest = new(2026, 1, 1);

    private readonly Lock _gate = new();
    private Reading _last;

    /// <summary>The latest one. A server that starts goes on from that of the one before it.</summary>
    public Reading Last
    {
        get { lock (_gate) return _last; }
        set { lock (_gate) _last = value; }
    }

    public DateTime Now
    {
        get
        {
            var machine = time.GetUtcNow().UtcDateTime + TimeSpan.FromHours(9) + switches.ClockAhead;
            machine = new DateTime(machine.Ticks - machine.Ticks % TimeSpan.TicksPerSecond);
            lock (_gate)
            {
                _last = new(After(_last, machine), machine);
                return _last.Told;
            }
        }
    }

    /// <summary>A moment as replies and tables spell it.</summary>
    public static string Text(DateTime date) => date.ToString(Format, CultureInfo.InvariantCulture);

    /// <summary>The moment that a text of a table or record names, or null when it names none.</summary>
    public static DateTime? Parse(string? text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;

    private static DateTime After(Reading last, DateTime machine)
    {
        // Between a wrong clock and the same one put right, no days have gone by. Between two wrong ones, nobody knows how many.
        var days = machine < Earliest == last.Machine < Earliest ? Math.Clamp((machine.Date - last.Machine.Date).Days, 0, 1) : 0;
        if (machine >= last.Told || days > 0 && machine >= Earliest)
            return machine;
        return last.Told - machine < TimeSpan.FromHours(1) ? last.Told : last.Told.Date.AddDays(days) + machine.TimeOfDay;
    }

    /// <summary>What players were told, and what the machine's clock said then.</summary>
    public readonly record struct Reading(DateTime Told, DateTime Machine);
}
