namespace K7.Server.Tests;

/// <summary>The machine's clock, but begun at the server's noon: no test comes upon a midnight that it doesn't ask for.</summary>
internal sealed class NoonClock : TimeProvider
{
    private readonly TimeSpan _ahead;

    public NoonClock()
    {
        var now = System.GetUtcNow();
        _ahead = now.Date.AddHours(3) - now.UtcDateTime;
    }

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + _ahead;
}
