namespace K7.Play.Walking;

/// <summary>
/// The clock of game and server on a walk. Every walk begins at the same moment, and only what it plays takes time.
/// </summary>
public sealed class WalkClock : TimeProvider
{
    private static readonly TimeSpan ServerZone = TimeSpan.FromHours(9);

    /// <summary>A Monday, at noon for the server.</summary>
    private static readonly DateTimeOffset Beginning = new(2027, 1, 4, 12, 0, 0, ServerZone);

    private long _passed;

    private DateTimeOffset Now => Beginning.AddTicks(Interlocked.Read(ref _passed));

    /// <summary>Where the player lives: with the server, unless a walk says otherwise.</summary>
    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.CreateCustomTimeZone("Server", ServerZone, "Server", "Server");

    public override TimeZoneInfo LocalTimeZone => Zone;

    /// <summary>The walk began on day 1.</summary>
    public int Day => (Now.Date - Beginning.Date).Days + 1;

    public override DateTimeOffset GetUtcNow() => Now.ToUniversalTime();

    public void Pass(TimeSpan time) =>
        Interlocked.Add(ref _passed, time.Ticks >= 0 ? time.Ticks : throw new FormatException("The clock only goes forward."));

    /// <summary>Goes on until the server's clock next shows this time of day.</summary>
    public void PassUntil(TimeSpan timeOfDay) =>
        Pass(timeOfDay - Now.TimeOfDay + TimeSpan.FromDays(timeOfDay < Now.TimeOfDay ? 1 : 0));

    /// <summary>Goes on to noon of a day; the walk began on day 1.</summary>
    public void PassUntilDay(int day) => Pass(Beginning.AddDays(day - 1) - Now);
}
