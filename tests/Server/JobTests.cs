namespace K7.Server.Tests;

using Deck = Api.Work.Deck;
using End = Api.Work.End;
using Start = Api.Work.Start;

/// <summary>What the ferry of the game's own world pays.</summary>
public class JobTests
{
    /// <summary>All that the ferry's richer sheet holds.</summary>
    private const int PerfectCoins = 1100, PerfectBoxes = 3;

    [Theory]
    [InlineData(1, PerfectCoins, PerfectBoxes)]
    [InlineData(5, PerfectCoins * 3 / 2, PerfectBoxes)]
    [InlineData(13, PerfectCoins, PerfectBoxes * 2)]
    public async Task APerfectGameIsPaidWithItsCampaignsAndNoMoreIsBelieved(int day, int coins, int items)
    {
        await using var director = await Director.OnDay(day);
        var start = new Start.Request.Main { workarea_id = 1, workspot_id = 2 };
        var hash = (await director.Do<Start.Response.Main>(start)).hash;
        director.SetClock(day, 12);
        Assert.Equal(1, (await Report(PerfectCoins + 1, 0)).injustice_flag);
        Assert.Equal(1, (await Report(0, PerfectBoxes + 1)).injustice_flag);

        var end = await Report(PerfectCoins, PerfectBoxes);
        var pay = end.work_clear!.item_event_info!;
        Assert.Equal(((int)ItemType.Coin, coins, items), (pay[0].type, pay[0].num, pay[1..].Sum(good => good.num)));
        Assert.Distinct(pay.Select(good => (good.type, good.option_id)));
        Assert.NotEmpty(end.work_first_clear!.item_event_info!);

        Task<End.Response.Main> Report(int coin, int boxes) => director.Do<End.Response.Main>(
            new End.Request.Main { hash = hash, workarea_id = 1, workspot_id = 2, get_coin = coin, get_item_count = boxes });
    }

    [Fact]
    public async Task NobodyWorksBesideThemselves()
    {
        await using var director = await Director.OnDay(1);
        Assert.Equal(400, await director.Client.Status(new Deck.Request.Main { card_no_1 = 1, card_no_2 = 1 }));
    }
}
