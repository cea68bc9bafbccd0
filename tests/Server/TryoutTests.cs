using K7.Api.Master;
using K7.Server.World;
using Basic = K7.Api.Info.Basic.Response;
using Play = K7.Api.Scout.Play;

namespace K7.Server.Tests;

/// <summary>What the world's own tryouts never come to: an end, and a row that is incomplete.</summary>
public sealed class TryoutTests
{
    private const int Medal = 9, Held = 4, NotHeld = 11;

    [Theory]
    [InlineData(Held, 200)]
    [InlineData(NotHeld, (int)Api.enStatusCode.Closed)]
    public async Task OnlyWhoHoldsTheMedalMayDrawAfterTheEarlyEnd(int itemId, int status)
    {
        await using var fixture = new ServerFixture(WorldWith(new()
        {
            scout_id = 20,
            scout_type = Medal,
            ticket_item_id1 = itemId,
            ticket_consume_num1 = 1,
            early_ed_date = $"{DateTime.UtcNow.AddDays(2):yyyy-MM-dd} 23:59:59",
        }));
        using var client = await fixture.Register();
        await client.Do<Basic.Main>();
        fixture.Switches.ClockAhead = TimeSpan.FromDays(5);
        var later = await client.Do<Basic.Main>();
        Assert.Equal(status == 200, later.user!.u_scout_extend is [{ scout_id: 20 }]);
        Assert.Equal(status, await client.Status(new Play.Request.Main { scout_id = 20, consume_type = 4 }));
    }

    [Fact]
    public void ATryoutThatLacksWhatItsPanelReadsIsRefused() => Assert.Equal(
        ["m_scout 20 lacks a medal.", "m_scout 20 lacks an early end."],
        WorldChecker.Check(WorldWith(new() { scout_id = 20, scout_type = Medal })));

    [Fact]
    public void WhatIsRuledOutIsNeverDrawnAndAllElseIs()
    {
        var dice = new Dice(new Random(1), luck: null);
        Assert.Equal([1, 2, 3],
            Enumerable.Range(0, 99).Select(_ => dice.Pick([0, 1, 2, 3], card => card == 0 ? 0 : 1)).Distinct().Order());
    }

    [Fact]
    public async Task TheStartDashEndsAWeekAfterTheFirstDay()
    {
        var clock = new StillClock();
        await using var fixture = new ServerFixture(
            WorldWith(new() { scout_id = 3, scout_type = 3, consume_once = 5, card_resources = [10] }), clock);
        using var client = await fixture.Register();
        var draw = new Play.Request.Main { scout_id = 3, consume_type = 2 };
        clock.Now = clock.Now.AddDays(7);
        await client.Do<Basic.Main>();
        Assert.Equal(200, await client.Status(draw));
        clock.Now = clock.Now.AddDays(1);
        await client.Do<Basic.Main>();
        Assert.Equal((int)Api.enStatusCode.Closed, await client.Status(draw));
    }

    private static GameWorld WorldWith(MScoutObject scout)
    {
        var world = SmallWorld.Make();
        world.Master.m_scout = [scout];
        return world;
    }
}
