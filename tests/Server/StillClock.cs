namespace K7.Server.Tests;

/// <summary>A machine's clock that stands wherever a test puts it.</summary>
internal sealed class StillClock : TimeProvider
{
    /// <summary>The first one of 4 January 2027 in Japan, a Monday.</summary>
    public static readonly DateTimeOffset Midnight = new(2027, 1, 4, 0, 0, 0, TimeSpan.FromHours(9));

    public DateTimeOffset Now { get; set; } = Midnight.AddHours(8);

    public override DateTimeOffset GetUtcNow() => Now.ToUniversalTime();
}
