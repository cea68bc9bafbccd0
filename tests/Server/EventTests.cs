namespace K7.Server.Tests;

using Levels = Api.Revival.Performancelevel;
using Page = Api.Mypage.Eventmypage;
using Select = Api.Revival.Select;

/// <summary>The calendar of the game's own world, and what its events bring.</summary>
public class EventTests
{
    [Theory]
    [InlineData(1, "101 301", "101", "101 301", "101 301")]
    [InlineData(4, "101 301", "101", "101 301", "101 301")]
    [InlineData(5, "201 401", "", "101 201 301 401", "201 401")]
    [InlineData(13, "801 10101 10201 10301", "", "601 701 801 10101 10201 10301", "701 801 901")]
    [InlineData(17, "501", "", "501 801 10101 10201 10301", "")]
    [InlineData(21, "101 301", "101", "101 301 501", "101 301")]
    public async Task EventsFollowTheDaysSinceRegistration(int day, string running, string linked, string withBanner, string programs)
    {
        await using var director = await Director.OnDay(day);
        var master = director.Master;
        Assert.Equal(11, master.m_event!.Length);
        Assert.Equal(running, Ids(master.m_event.Where(row => row.event_ed_flag == 0).Select(row => row.event_id)));
        Assert.Equal(running, Ids(master.m_event_boost_card!.Select(row => row.event_boost_id)));
        Assert.Equal(linked, Ids(master.m_skill_link_special!.Select(row => row.program_id)));
        Assert.Equal(withBanner, Ids(master.m_mypage_banner!.Where(row => row.url?.Contains("type=event") == true)
            .Select(row => int.Parse(row.url!.Split('=')[^1]))));
        Assert.Equal(programs, Ids(director.User.u_program!.Select(row => row.program_id)
            .Where(id => id > 100 && master.m_program!.Single(row => row.program_id == id).show_flag == 1)));

        static string Ids(IEnumerable<int> ids) => string.Join(' ', ids.Distinct().Order());
    }

    [Fact]
    public async Task AnEventsDatesFollowItsSlot()
    {
        await using var director = await Director.OnDay(1);
        Assert.Equal(("2027-01-07 23:59:59", "2027-01-11 23:59:59"),
            (director.Master.m_event![0].event_ed_date, director.Master.m_event[0].ed_date));
        Assert.Contains(director.User.u_story_event_episode!, row => row is { event_story_id: 101, event_story_episode_id: 1 });
        var revision = director.Master.basic_revision;
        await director.ComeBack(5);
        Assert.NotEqual(revision, director.Master.basic_revision);
        Assert.Null((await director.Do<Page.Response.Main>(new Page.Request.Main { event_id = 101 })).self_ranking);
        Assert.Equal(461, await director.Client.Status(
            new Api.Lesson.Start.Request.Main { program_id = 101, lesson_id = 1, use_deck_no = 1 }));
    }

    [Theory]
    [InlineData(101, 101, 1)]
    [InlineData(301, 301, 1)]
    [InlineData(201, 201, 5)]
    [InlineData(401, 401, 5)]
    [InlineData(601, 601, 9)]
    [InlineData(701, 701, 9)]
    [InlineData(801, 801, 13)]
    [InlineData(501, 1, 17)]
    public async Task FourDaysOfEasyPlayReachTheLastReward(int eventId, int program, int day)
    {
        await using var director = await Director.OnDay(day);
        var last = director.Master.m_event_point_reward!.Last(row => row.event_id == eventId);
        await director.PlayEasily(program, day, until: IsReached);
        Assert.True(IsReached());
        var prize = last.reward!.item_event_info![0];
        Assert.True(prize.type != (int)ItemType.Card || director.User.u_card!.Any(card => card.card_id == prize.option_id));
        Assert.Equal(eventId == 401, director.User.u_cheer_point is [{ event_id: 401, cheer_point: > 0 }]);
        Assert.True(eventId != 801 || director.User.u_track_point is [{ event_id: 801, track_point: > 0 }]);

        bool IsReached() => eventId == 701
            ? director.User.u_event_outing_spot is [.., { spot_id: 4, clear_flag: 1 }]
            : director.Points(eventId) >= last.min_event_point;
    }

    /// <summary>Whoever is between a reward's old place and a lower one when an update comes would never get it.</summary>
    [Theory]
    [InlineData(101, "500 Title 101, 14000 Title 102, 22000 Card 2030, 28000 FreeDiamond, 35000 TrainingItem 59, 40000 Card 4020")]
    [InlineData(201, "1000 Title 201, 8000 Card 23020, 15500 ConsumeItem 7, 22000 Card 22020, 31000 FreeDiamond, 36000 Card 21020")]
    [InlineData(301, "1000 Title 301, 8000 Card 13020, 15500 TrainingItem 17, 22000 Card 31030, 31000 FreeDiamond, 36000 Card 11020")]
    [InlineData(401, "1000 Title 401, 9000 Card 32020, 15000 VotePoint, 23000 Card 25020, 29000 FreeDiamond, 36000 OthersItem 64")]
    [InlineData(501, "900 Title 501, 2800 ConsumeItem 5, 3700 OthersItem 15, 4600 FreeDiamond, 5600 Card 5020")]
    [InlineData(601, "12000 TrainingCardTicket, 21000 ConsumeItem 7, 26000 TrainingItem 20, 31000 FreeDiamond, 36000 Card 34020")]
    [InlineData(701, "4000 Title 701, 7000 Card 11030, 10000 Card 12020, 9500 FreeDiamond, 14000 Card 14020")]
    [InlineData(801, "7000 OthersItem 57, 13000 OthersItem 58, 18500 TrackPoint, 24500 Card 1030, 30000 FreeDiamond, 36000 Card 1020")]
    public void ARewardThatHasBeenOutNeverAsksForFewerPoints(int eventId, string hasBeenOut)
    {
        var rewards = Array.FindAll(Director.World.Master.m_event_point_reward!, row => row.event_id == eventId);
        Assert.All(hasBeenOut.Split(", "), known => Assert.Contains(rewards, row =>
            row.reward!.item_event_info![0] is var good && known.Split(' ', 2) is [var points, var name]
            && $"{(ItemType)good.type} {good.option_id}".TrimEnd() == name && row.min_event_point >= int.Parse(points)));
    }

    [Fact]
    public async Task ARunIsSettledOnceHoweverLongThePlayerWasAwayAndTheNextBeginsAnew()
    {
        await using var director = await Director.OnDay(9);
        await director.PlayEasily(601, firstDay: 9);
        var trained = director.User.u_event_training_card!.Single();
        Assert.True(trained is { get_flag: 1, card_level: > 1, star_level: > 1, specialtraining: > 0 });
        Assert.Equal(1, director.User.u_event!.Single().add_performance_level_flag);
        var page = await director.Do<Page.Response.Main>(new Page.Request.Main { event_id = 601 });
        Assert.Equal(1000u, page.participants);
        Assert.Equal(page.ranking_border_info!.Select(row => row.event_point).OrderDescending(),
            page.ranking_border_info!.Select(row => row.event_point));

        await director.ComeBack(13);
        Assert.Equal((1, 1), Notices());
        // The camp has come twice more since, and home would tell of its new card.
        await director.ComeBack(49);
        await director.ComeBack(50);
        Assert.Equal((1, 0), Notices());
        Assert.Single(director.User.u_box!, row => row is { message: "Event ranking", type: (int)ItemType.Coin });
        Assert.Equal((0, 1), (director.Points(601), director.User.u_event_training_card!.Single().card_level));
        var present = director.User.u_box!.Single(row => row.type == (int)ItemType.TrainingCard);
        await director.Do<Api.Box.Get.Response.Main>(new Api.Box.Get.Request.Main { box_no_list = [present.box_no] });
        var joined = director.User.u_card![^1];
        Assert.Equal((trained.card_id, trained.card_level, trained.star_level, trained.specialtraining),
            (joined.card_id, joined.card_level, joined.star_level, joined.specialtraining));

        (int, int) Notices() => (director.User.u_mypage_announce!.event_finish_flag,
            director.User.u_mypage_announce.event_reward_receipt_flag);
    }

    [Fact]
    public async Task AnEventThatComesRoundHasItsLessonsToPlayAgain()
    {
        await using var director = await Director.OnDay(1);
        foreach (var lesson in director.Master.m_program_lesson!.Where(row => row.program_id == 101))
            await director.Rehearse(101, lesson.lesson_id);
        Assert.Equal(1, director.User.u_program!.Single(row => row.program_id == 101).clear_flag);
        await director.ComeBack(21);
        Assert.Equal(0, director.User.u_program!.Single(row => row.program_id == 101).clear_flag);
        Assert.All(director.User.u_program_lesson!.Where(row => row.program_id == 101), row => Assert.Equal(0, row.lesson_clear_flag));
    }

    [Fact]
    public async Task WhatALessonHasToldIsNotNewWhenItsEventComesRoundAndStillPays()
    {
        await using var director = await Director.OnDay(1);
        var before = await FindGems();
        Assert.Equal(1, director.User.u_story_program_lesson_episode!.Single().lesson_episode_id);
        await director.ComeBack(21);
        Assert.True(await FindGems() > before);

        // Each is the first clear of its round, which brings some, too.
        async Task<int> FindGems()
        {
            await director.Prepare(player => player.User.u_program_lesson!.First(row => row.program_id == 101).learning = 29);
            return (await director.Rehearse(101)).lesson_clear!.item_event_info!
                .Where(good => good.type == (int)ItemType.FreeDiamond).Sum(good => good.num);
        }
    }

    [Fact]
    public async Task OnlyTheFirstRoundOfAnEventTellsOfItsTitle()
    {
        await using var director = await Director.OnDay(17);
        Assert.Contains(ItemType.Title, await Gain());
        await director.ComeBack(37);
        Assert.Equal([ItemType.Coin, ItemType.ConsumeItem], await Gain());

        async Task<IEnumerable<ItemType>> Gain()
        {
            var start = await director.Do<Api.Lesson.Start.Response.Main>(
                new Api.Lesson.Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 });
            await director.Prepare(player => player.Hidden.lesson!.experience = 900);
            var end = await director.GoOn(1, 1, start.hash);
            return end.event_point_achievement!.item_event_info!.Select(good => (ItemType)good.type);
        }
    }

    [Fact]
    public async Task ARevivalIsPlayedToItsEndWithoutTheCardsOfTheFirstRun()
    {
        await using var director = await Director.OnDay(1);
        await director.PlayEasily(101, firstDay: 1, days: 1);
        // What was won is noted by its place in a list that was longer before an update.
        const int Last = 7;
        await director.ComeBack(13);
        await director.Prepare(player =>
            (player.User.u_original_event_point_reward![^1].event_point_reward_id, player.Hidden.first_runs) = (Last, null));
        await director.ComeBack(13);
        Assert.Equal(1, director.User.u_original_event!.Single(row => row.original_event_id == 101).join_flag);
        Assert.Equal(461, await director.Client.Status(
            new Api.Lesson.Start.Request.Main { program_id = 901, lesson_id = 1, use_deck_no = 1 }));

        await director.Do<Select.Response.Main>(new Select.Request.Main { event_revival_id = 10101, event_id = 10101 });
        var other = new Select.Request.Main { event_revival_id = 10101, event_id = 10301 };
        Assert.Equal(409, await director.Client.Status(other));
        Assert.Equal(400, await director.Client.Status(StartAt(100)));
        await director.Do<Levels.Response.Main>(StartAt(3));
        await director.Do<Levels.Response.Main>(StartAt(9));
        Assert.Equal(3, Act(director.User).performance_level);
        // An update can bring the last level down.
        await director.Prepare(player => Act(player.User).performance_level = 99);
        await director.ComeBack(13);
        Assert.Equal(60, Act(director.User).performance_level);

        await director.PlayEasily(901, firstDay: 13, until: () => director.User.u_event_revival_select!.clear_flag == 1);
        Assert.Equal(1, director.User.u_event_revival_select!.clear_flag);
        // The ladder has this card twice, and each run reached some of them.
        Assert.Equal(2, director.User.u_card!.Count(card => card.card_id == 2030));
        Assert.Contains(director.User.u_card!, card => card.card_id == 4020);
        Assert.Equal(200, await director.Client.Status(other));
        await director.Prepare(player => player.Hidden.first_runs = null);
        await director.ComeBack(16);
        await director.ComeBack(33);
        Assert.Null(director.User.u_event_revival_select);
        Assert.Contains(director.User.u_original_event_point_reward!, won => won.event_point_reward_id == Last);
        // The notice that it is over leads there.
        Assert.Equal(1, director.User.u_mypage_announce!.event_finish_flag);
        Assert.Contains(director.User.u_box!, present => present.message == "For taking part");

        static UProgramPerformanceObject Act(UserObject user) =>
            user.u_program_performance!.Single(row => row.performance_id == 101014);

        static Levels.Request.Main StartAt(int level) => new()
        {
            event_revival_id = 10101,
            event_id = 10101,
            performance_level_list =
            [
                .. Enumerable.Range(101011, 4).Select(id => new Levels.Request.PerformanceLevelList.PerformanceLevelListObject
                {
                    performance_id = id,
                    performance_level = level,
                }),
            ],
        };
    }

    [Fact]
    public async Task APetitEventCountsALessonsExperienceAtItsEnd()
    {
        await using var director = await Director.OnDay(17);
        var end = await director.Rehearse(1, lesson: 2);
        // Bram and Maribel add two each to four turns.
        Assert.Equal(16, end.boost_event_player_exp);
        Assert.Equal(director.User.u_status!.player_exp, end.item_save_info!.u_event!.Single().event_point);
        Assert.Equal(100, end.event_point_achievement!.item_event_info![0].min_event_point);
    }

    [Fact]
    public async Task AllRewardsOfALessonAreNamedAndThoseOfOneThatIsEndedEarlyComeToThePrizes()
    {
        await using var director = await Director.OnDay(17);
        var lesson = new Api.Lesson.Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 };
        await director.Do<Api.Lesson.Start.Response.Main>(lesson);
        await director.Prepare(player => player.Hidden.lesson!.experience = 1000);
        await director.Do<Api.Lesson.Destruction.Response.Main>();
        Assert.Equal(1000, director.Points(501));
        var presents = (await director.Do<Api.Box.List.Response.Main>()).u_box!.Where(present => present.message == "Event reward");
        Assert.Equal(Reached(), presents.Reverse().Select(present => (present.type, present.num, present.option_id)));
        Assert.Contains(presents, present => present.type == (int)ItemType.Title);

        var start = await director.Do<Api.Lesson.Start.Response.Main>(lesson);
        await director.Prepare(player => player.Hidden.lesson!.experience = 3000);
        var end = await director.GoOn(1, 1, start.hash);
        Assert.Equal(Reached().Skip(presents.Count()),
            end.event_point_achievement!.item_event_info!.Select(good => (good.type, good.num, good.option_id)));

        IEnumerable<(int, int, int?)> Reached() =>
            from row in director.Master.m_event_point_reward!
            where row.event_id == 501 && row.min_event_point <= director.Points(501)
            let good = row.reward!.item_event_info!.Single()
            select (good.type, good.num, good.option_id);
    }
}
