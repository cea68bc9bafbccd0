namespace K7.Server.Tests;

using Act = Api.Performance.Start;
using Box = Api.Box.List.Response;
using Change = Api.Tipping.Change;
using Etude = Api.Etude.Start;
using Job = Api.Work;
using Lesson = Api.Lesson;
using Mypage = Api.Mypage.Mypage.Response;
using Page = Api.Mypage.Eventmypage;

/// <summary>Who is still playing when the day changes, and with it the events.</summary>
public class MidnightTests
{
    private static readonly Page.Request.Main Anything = new() { event_id = 101 };

    [Fact]
    public async Task WhatIsUnderWayIsPaidAndThenTheNewDayBegins()
    {
        await using var director = await Director.OnDay(4);
        await director.Do<Mypage.Main>();
        director.Switches.Luck = true;
        await director.Rehearse(301);
        var deal = await director.Do<Etude.Response.Main>(await director.Entry(director.OnShow(301)!, boost: 5));
        Assert.NotNull(deal.tipping_chara_icon_list);
        director.SetClock(4, hour: 23.995);
        await director.Rehearse(101);
        var act = await director.Entry(director.OnShow(101)!);
        var job = await director.Do<Job.Start.Response.Main>(new Job.Start.Request.Main { workarea_id = 1, workspot_id = 2 });
        var lesson = await director.Do<Lesson.Start.Response.Main>(
            new Lesson.Start.Request.Main { program_id = 101, lesson_id = 1, use_deck_no = 1 });
        (var coins, var lanterns, var steps) = (director.User.u_status!.coin, director.Points(101), director.Points(301));

        director.SetClock(5, hour: 0.02);
        await director.Do<Job.End.Response.Main>(
            new Job.End.Request.Main { workarea_id = 1, workspot_id = 2, hash = job.hash, get_coin = 500 });
        Assert.Equal(coins + 500, coins = director.User.u_status.coin);
        await director.Do<Change.Response.Main>(new Change.Request.Main { event_id = 301 });
        Assert.True(director.Points(301) > steps);
        Assert.NotNull((await director.Do<Act.Response.Main>(act)).performance_clear);
        Assert.True(director.Points(101) > lanterns);
        Assert.NotEmpty((await director.GoOn(101, 1, lesson.hash)).lesson_clear!.item_event_info!);

        Assert.Equal(481, await director.Client.Status(Anything));
        Assert.Equal(481, (await director.Client.Send<Mypage.Root>()).status_code);
        await director.ComeBack(5, hour: 0.03);
        Assert.Equal(200, await director.Client.Status(Anything));
        Assert.NotNull((await director.Do<Mypage.Main>()).u_loginbonus_rookie);
    }

    [Fact]
    public async Task WhatWasLeftLyingWhenAnEventEndsComesToThePrizes()
    {
        await using var director = await Director.OnDay(4);
        director.Switches.Luck = true;
        await director.Rehearse(301);
        await director.Do<Etude.Response.Main>(await director.Entry(director.OnShow(301)!, boost: 5));
        await director.Prepare(player => player.User.u_event!.Single(row => row.event_id == 301).event_point = 7999);
        var lesson = await director.Do<Lesson.Start.Response.Main>(
            new Lesson.Start.Request.Main { program_id = 101, lesson_id = 1, use_deck_no = 1 });
        for (var (turn, hash) = (1, lesson.hash); turn <= 3; turn++)
        {
            hash = (await director.Do<Lesson.Step.Response.Main>(
                new Lesson.Step.Request.Main { program_id = 101, lesson_id = 1, hash = hash, lesson_count = turn })).hash;
        }

        await director.ComeBack(5);
        Assert.Null(director.User.u_continue!.continue_main);
        Assert.Equal(1, director.User.u_mypage_announce!.event_finish_flag);
        var presents = (await director.Do<Box.Main>()).u_box!;
        Assert.Equal(3, presents.Count(present => present.message == "From your last lesson"));
        Assert.Contains(presents, present => present.message == "Your last cards");
        Assert.Equal((int)ItemType.Card, presents.Single(present => present.message == "Event reward").type);
    }
}
