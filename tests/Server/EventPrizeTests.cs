namespace K7.Server.Tests;

using Draw = Api.Scout.Dudiduv;
using Give = Api.Anniv2nd.Stage;

/// <summary>What the prize boxes and the anniversary's stages refuse. Their main paths are walked with the game.</summary>
public class EventPrizeTests
{
    [Fact]
    public async Task ADrawNeedsThePointsAndTheBoxThatStandsThereNow()
    {
        await using var director = await Director.OnDay(1);
        Assert.Equal(474, await director.Client.Status(Request(301, box: 1)));
        await director.PlayEasily(301, firstDay: 1, days: 1);
        var points = director.Points(301);

        Assert.Equal(474, await director.Client.Status(Request(301, box: 4)));
        Assert.Equal(400, await director.Client.Status(Request(301, box: 1, kind: 3)));
        Assert.Equal(400, await director.Client.Status(Request(101, box: 1)));
        var drawn = await director.Do<Draw.Response.Main>(Request(301, box: 1));
        Assert.InRange(drawn.dudiduv!.item_event_info!.Single().option2_id, 1, 4);
        var purse = director.User.u_event!.Single(row => row.event_id == 301);
        Assert.Equal((points, points - 200), (purse.event_point, purse.remaining_event_point));

        await director.ComeBack(9);
        Assert.Equal(461, await director.Client.Status(Request(301, box: 1)));
        // When the event comes round, the boxes are full again.
        await director.ComeBack(21);
        Assert.Empty(director.User.u_event_dudiduv_sheet!);

        static Draw.Request.Main Request(int eventId, int box, int kind = 1) =>
            new() { event_id = eventId, dudiduv_type = box, consume_type = kind };
    }

    [Fact]
    public async Task AStageTakesOnlyPointsThatThePlayerHas()
    {
        await using var director = await Director.OnDay(13);
        await director.PlayEasily(801, firstDay: 13, days: 1);
        var owned = (int)director.User.u_track_point!.Single().track_point;

        foreach ((var eventId, var member, var points, var status) in new[]
            { (801, 1, 0, 400), (801, 1, -5, 400), (801, 41, 1, 400), (701, 1, 1, 400), (801, 1, owned + 1, 474) })
            Assert.Equal(status, await director.Client.Status(Request(eventId, member, points)));
        var given = await director.Do<Give.Response.Main>(Request(801, 1, owned - 1));
        Assert.True(given.ranking_info is [{ chara_id: 1, ranking: > 0 }]);

        await director.ComeBack(21);
        Assert.Equal(461, await director.Client.Status(Request(801, 1, 1)));

        static Give.Request.Main Request(int eventId, int member, int points) =>
            new() { event_id = eventId, chara_id = member, track_point = points };
    }
}
