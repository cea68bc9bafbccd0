using K7.Engine.Scene;
using K7.Game.Comm;

namespace K7.Game.Tests.comm;

/// <summary>Players all over the world read the server's dates as their own calendar and clock have them.</summary>
public sealed class DateTests
{
    [Theory]
    [InlineData("Asia/Tokyo", "2027-01-11 23:59:59", "Jan. 11, 2027 23:59:59")]
    [InlineData("Europe/Berlin", "2027-01-11 23:59:59", "Jan. 11, 2027 15:59:59")]
    [InlineData("America/New_York", "2027-01-01 13:59:00", "Dec. 31, 2026 23:59:00")]
    // Berlin's clocks go on by an hour on 28 March, at 2 o'clock.
    [InlineData("Europe/Berlin", "2027-03-28 09:59:59", "Mar. 28, 2027 01:59:59")]
    [InlineData("Europe/Berlin", "2027-03-28 10:00:00", "Mar. 28, 2027 03:00:00")]
    [InlineData("Asia/Tokyo", "", "")]
    [InlineData("Asia/Tokyo", null, "")]
    public void A_moment_is_written_as_the_player_s_clock_shows_it(string zone, string? served, string shown)
    {
        GameScope.Begin();
        AppUser.Clock = new ZonedClock(zone);
        Assert.Equal(shown, Utils.ToLocalDateTimeString(SysRequest.StringToDate(served)));
    }
}
