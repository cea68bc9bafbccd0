namespace K7.Server.Tests;

using Basic = Api.Info.Basic.Response;
using Mypage = Api.Mypage.Mypage.Response;

/// <summary>A machine's clock that was wrong for a while.</summary>
public class ClockTests
{
    [Fact]
    public async Task AfterAClockThatWasAYearAheadTimeGoesOnAndTheNextDayIsTheRealOne()
    {
        var clock = new StillClock();
        await using var fixture = new ServerFixture(time: clock);
        using var client = await fixture.Register();
        Assert.Equal(("2027-01-04 08:00:00", 1), await Come());
        clock.Now = clock.Now.AddDays(365);
        Assert.Equal(("2028-01-04 08:00:00", 1), await Come());
        await client.Do<Api.Lesson.Start.Response.Main>(
            new Api.Lesson.Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 });

        // The clock is put right while the server is off.
        await fixture.Server.DisposeAsync();
        clock.Now = StillClock.Midnight.AddHours(9);
        await using var next = fixture.Start(fixture.DataFolder);
        client.Address = next.Address;
        Assert.Equal(("2028-01-04 09:00:00", 0), await Come());
        Assert.Equal(21, (await client.Do<Basic.Main>()).user!.u_status!.lp);

        clock.Now = StillClock.Midnight.AddHours(24 + 7);
        Assert.Equal(("2027-01-05 07:00:00", 1), await Come());
        Assert.Equal(("2027-01-05 07:00:00", 0), await Come());
        // To the player it is the day after the last.
        Assert.Equal("2026-01-04 08:00:00", (await client.Do<Basic.Main>()).user!.in_date);
        clock.Now = clock.Now.AddDays(1);
        Assert.Equal(("2027-01-06 07:00:00", 1), await Come());

        async Task<(string?, int)> Come()
        {
            await client.Do<Basic.Main>();
            var home = await client.Send<Mypage.Root>();
            return (home.execute_date, (home.body!.u_loginbonus ?? (object?)home.body.u_loginbonus_rookie) is null ? 0 : 1);
        }
    }

    [Fact]
    public async Task WhileTheMachinesBatteryIsEmptyDaysFollowOnTheLast()
    {
        var clock = new StillClock();
        await using var fixture = new ServerFixture(time: clock);
        using var client = await fixture.Register();
        foreach (var (now, told) in new[]
        {
            (clock.Now.AddYears(-17), "2027-01-04 08:00:00"),
            (clock.Now.AddYears(-17).AddHours(25), "2027-01-05 09:00:00"),
            (clock.Now.AddYears(-17), "2027-01-05 08:00:00"),
            (clock.Now.AddHours(4), "2027-01-05 12:00:00"),
            (clock.Now.AddDays(1), "2027-01-05 08:00:00"),
            (clock.Now.AddDays(2), "2027-01-06 08:00:00"),
            (clock.Now.AddYears(-17), "2027-01-06 08:00:00"),
            (clock.Now.AddYears(-10), "2027-01-07 08:00:00"),
        })
        {
            clock.Now = now;
            var basic = await client.Send<Basic.Root>();
            Assert.Equal((told, "2027-01-04 08:00:00"), (basic.execute_date, basic.body!.user!.in_date));
        }
    }

    [Fact]
    public async Task AClockThatIsPutBackALittleStandsStill()
    {
        var clock = new StillClock { Now = StillClock.Midnight };
        await using var fixture = new ServerFixture(time: clock);
        using var client = await fixture.Register();
        clock.Now = clock.Now.AddSeconds(-2);
        Assert.Equal("2027-01-04 00:00:00", (await client.Send<Basic.Root>()).execute_date);
        clock.Now = clock.Now.AddSeconds(5);
        Assert.Equal("2027-01-04 00:00:03", (await client.Send<Basic.Root>()).execute_date);
    }
}
