using K7.Api.Shared;
using static K7.Game.Sys.ItemType;

namespace K7.Game.Tests.digest;

public sealed class ActResultTests
{
    [Fact]
    public void Coins_are_counted_and_only_some_goods_fall_as_boxes()
    {
        var clear = new ItemEventInfoRootObject
        {
            over_flag = 1,
            item_event_info = [Goods(Card, 1, 1010), Goods(Coin, 500), Goods(TrainingCardTicket, 1), Goods(FriendPoint, 20)],
        };
        var spoils = new ActSpoils(clear, new() { item_event_info = [Goods(Coin, 10)] });

        Assert.Equal((500, 1), (spoils.Coins, spoils.OverFlag));
        Assert.Equal([new(Card, 1010, 1), new(FriendPoint, 3, 20)], spoils.Drops);
        Assert.Equal([new(Coin, 0, 10)], spoils.FirstClear);
    }

    [Theory]
    [InlineData(9999, 10000u, 99)]
    [InlineData(10000, 10000u, 100)]
    [InlineData(5_000_000_000, 10000u, 100)]
    [InlineData(0, 0u, 100)]
    public void The_gauge_is_full_only_when_the_act_has_what_it_needs(long points, uint need, int percent)
    {
        var gauge = DigestResultMain.GaugeAt(points, need);
        Assert.Equal((percent, percent == 100), (gauge.Percent, gauge.Fill == 1));
    }

    private static ItemEventInfoObject Goods(Sys.ItemType type, int count, int? id = null) =>
        new() { type = (int)type, num = count, option_id = id };
}
