namespace K7.Server.Tests;

using Change = Api.Tipping.Change;
using Etude = Api.Etude.Start;
using Outing = Api.Outing.Start;
using Retire = Api.Performance.Retire;
using Start = Api.Performance.Start;

/// <summary>Performances, etudes and outings in the game's own world.</summary>
public class ActTests
{
    [Fact]
    public async Task APlaysActKeepsWhatFellShortAndRisesWithEachClear()
    {
        await using var director = await Director.OnDay(1);
        var need = director.OnShow(1)!.Need;
        var first = await director.Do<Start.Response.Main>(await director.Entry(director.OnShow(1)!, boost: 3));
        Assert.Equal(1500, first.performance_clear!.item_event_info!.Single(good => good.type == (int)ItemType.Coin).num);
        Assert.Equal(4, first.performance_clear.item_event_info!.Sum(good => good.type == (int)ItemType.Coin ? 1 : good.num));
        Assert.Single(first.performance_first_clear!.item_event_info!);
        Assert.Equal((2, 505), (director.User.u_status!.sp, director.User.u_status.friend_point));
        Assert.Equal((2, need * 106 / 100, 0u), (director.OnShow(1)!.Level, director.OnShow(1)!.Need, director.OnShow(1)!.Given));
        Assert.Equal(474, await director.Client.Status(await director.Entry(director.OnShow(1)!, boost: 3)));

        // The need grows, and the cards don't.
        for (var day = 2; director.OnShow(1)!.Given == 0; day++)
        {
            await director.ComeBack(day);
            var entry = (Start.Request.Main)await director.Entry(director.OnShow(1)!, boost: 1);
            var next = await director.Do<Start.Response.Main>(entry);
            Assert.Null(next.performance_first_clear);
            Assert.Equal(next.performance_clear is null ? entry.satisfy_point : 0, director.OnShow(1)!.Given);
        }
    }

    [Fact]
    public async Task PointsThatCanNotBeTrueChangeNothing()
    {
        await using var director = await Director.OnDay(1);
        Action<Start.Request.Main>[] forgeries =
        [
            entry => entry.satisfy_point++,
            entry => entry.card_id = 1020,
            entry => entry.support_friend_id = null,
            entry => entry.u_deck_performance = [new() { deck_no = entry.used_deck_no, card_no_1 = 1 }],
        ];
        foreach (var forge in forgeries)
        {
            var entry = (Start.Request.Main)await director.Entry(director.OnShow(1)!);
            forge(entry);
            Assert.Equal(1, (await director.Do<Start.Response.Main>(entry)).injustice_flag);
        }
        // A guest has to be one of those who were offered.
        var offered = (await director.Do<Api.Performance.Support.Response.Main>()).guest_list!;
        var stranger = (await director.Do<Api.Friend.Search.Response.Main>(new Api.Friend.Search.Request.Main
        {
            public_id = Director.World.Rules.neighbours!.First(other => offered.All(guest => guest.player_id != other.player_id))
                .public_id,
        })).guest_list![0];
        Assert.Equal(1, (await director.Do<Start.Response.Main>(
            await director.Entry(director.OnShow(1)!, guest: stranger))).injustice_flag);
        await director.ComeBack(1);
        Assert.Equal((5, 0), (director.User.u_status!.sp, director.User.u_status.play_performance_count));
        Assert.All(director.User.u_deck_performance!, deck => Assert.NotNull(deck.card_no_5));
    }

    [Fact]
    public async Task AnEventsActTurnsUpInALessonAndGoesWithItsTime()
    {
        await using var director = await Director.OnDay(1);
        Assert.Null(director.OnShow(101));
        director.Switches.Luck = true;
        await director.Rehearse(101);
        var act = director.OnShow(101)!;
        var clear = await director.Do<Start.Response.Main>(await director.Entry(act, boost: 5));
        Assert.Single(clear.performance_first_clear!.item_event_info!);
        // The five of a new player's unit bring ten lanterns each for each SP.
        Assert.InRange(clear.boost_event_point!.Value, 5 * 40, 5 * 110);
        // The event pays a quarter more than the 400, 700 and 1100 of the acts' kinds.
        Assert.Equal(5 * new[] { 500, 875, 1375 }[act.Id - 1] + clear.boost_event_point.Value, director.Points(101));
        Assert.Equal(
            director.Master.m_event_point_reward!.Where(row => row.event_id == 101 && row.min_event_point <= director.Points(101))
                .Select(row => row.min_event_point),
            clear.event_point_achievement!.item_event_info!.Select(good => good.min_event_point));
        Assert.Equal((4, 4), (clear.performance_event_info!.performance_id, director.OnShow(101)!.Id));

        await director.Do<Retire.Response.Main>(new Retire.Request.Main { program_id = 101, performance_id = 4 });
        Assert.Null(director.OnShow(101));
        await director.Rehearse(101);
        var late = await director.Entry(act = director.OnShow(101)!);
        director.SetClock(1, hour: 9.6);
        Assert.Equal(482, await director.Client.Status(late));
        Assert.Equal(482, await director.Client.Status(new Retire.Request.Main { program_id = 101, performance_id = act.Id }));
        await director.Rehearse(101);
        Assert.Single(director.User.u_program_performance!, row => row is { program_id: 101, showing_flag: 1 });
    }

    [Fact]
    public async Task AWonEtudeIsClosedAndDealsCardsThatPayOnce()
    {
        await using var director = await Director.OnDay(1);
        director.Switches.Luck = true;
        await director.Rehearse(301);
        var act = director.OnShow(301)!;
        var entry = (Etude.Request.Main)await director.Entry(act, boost: 5);
        var win = await director.Do<Etude.Response.Main>(entry);
        Assert.Null(director.OnShow(301));
        Assert.Single(win.etude_first_clear!.item_event_info!);
        Assert.Equal(act.Id, win.over_act_list!.Length);
        Assert.All(win.over_act_list, mark => Assert.InRange((uint)mark, act.Need + 1, act.Need * 3 - 1));
        var rules = Director.World.Rules.etudes;
        Assert.Equal(entry.get_gauge_point >= act.Need * rules.gauge ? rules.full_gauge : rules.over_acts![act.Id - 1].factors![^1],
            win.over_act_coefficient);

        var before = director.Points(301);
        Assert.Equal(400, await director.Client.Status(new Change.Request.Main { event_id = 301, change_card_bit = 32 }));
        var change = new Change.Request.Main { event_id = 301, change_card_bit = 0b11110 };
        var hand = await director.Do<Change.Response.Main>(change);
        Assert.Equal([false, false, false, false, true],
            win.tipping_chara_icon_list!.Zip(hand.tipping_chara_icon_list!, (was, now) => was == now));
        Assert.NotEmpty(hand.tipping_list!.item_event_info!);
        Assert.True(director.Points(301) > before);
        Assert.Equal(director.Points(301), director.User.u_event!.Single().remaining_event_point);
        Assert.Equal(400, await director.Client.Status(change));
    }

    [Fact]
    public async Task AnOutingLocksItsLaterSpotsAndLeavesAClosingAct()
    {
        await using var director = await Director.OnDay(9);
        Assert.Equal(461, await director.Client.Status(
            new Api.Lesson.Start.Request.Main { program_id = 701, lesson_id = 2, use_deck_no = 1 }));
        Assert.Equal(400, await director.Client.Status(new Api.Outing.Open.Request.Main { event_id = 701, spot_id = 2 }));
        Assert.Null(director.OnShow(701));

        // The second place was seen. What the third would have brought comes with the event's end.
        await director.Prepare(player => player.User.u_event_outing_spot = [.. from spot in new[] { 1, 2 }
            select new UEventOutingSpotObject { event_id = 701, spot_id = spot, open_flag = 1, clear_flag = 1 }]);
        await director.ComeBack(13);
        Assert.Single(director.User.u_box!, present => present.message == "A new place");
        var clear =
            await director.Do<Outing.Response.Main>(await director.Entry(director.OnShow(701)! with { Spot = 3 }, boost: 5));
        Assert.NotNull(clear.outing_clear);
        Assert.Equal(0, director.Points(701));
        await director.Do<Api.Outing.Retire.Response.Main>(
            new Api.Outing.Retire.Request.Main { program_id = 701, outing_id = 5 });
        Assert.Equal((5, 2), (director.OnShow(701)!.Id, director.OnShow(701)!.Level));
    }
}
