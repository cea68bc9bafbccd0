namespace K7.Game.Tests;

/// <summary>The clock of a machine somewhere in the world, which stands wherever a test puts it.</summary>
internal sealed class ZonedClock(string zone) : TimeProvider
{
    public DateTimeOffset Now { get; set; } = new(2027, 1, 4, 12, 0, 0, TimeSpan.FromHours(9));

    public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.FindSystemTimeZoneById(zone);

    public override DateTimeOffset GetUtcNow() => Now.ToUniversalTime();
}
