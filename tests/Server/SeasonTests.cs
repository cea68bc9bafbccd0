using K7.Server.World;

namespace K7.Server.Tests;

using Basic = Api.Info.Basic.Response;
using Box = Api.Box.List.Response;
using Choice = Api.Scout.Changelist;
using Low = Api.Info.Low.Response;
using Mypage = Api.Mypage.Mypage.Response;
using Play = Api.Scout.Change;
using Sets = Api.Shopset.List.Response;

/// <summary>What comes, goes and comes again by the calendar.</summary>
public class SeasonTests
{
    private const int SpringMedal = 51, Letter = 41, MedalOffer = 24;

    /// <summary>Nobody edits the world once it is out, so whatever ends there has to begin again.</summary>
    [Theory]
    [InlineData("2027-12-15", "welcome basket 1, sets , exchanges 25 45, tryouts , opening later 3")]
    [InlineData("2028-01-01", "welcome basket 1, sets , exchanges , tryouts 10, opening later 3")]
    [InlineData("2030-01-01", "welcome basket 1, sets , exchanges , tryouts 10, opening later 0")]
    public async Task YearsLaterNextToNothingIsMissing(string date, string missing)
    {
        await using var director = await Director.OnDay(1);
        await director.ComeBack((int)(DateTime.Parse(date) - new DateTime(2027, 1, 3)).TotalDays);
        var master = director.Master;
        Assert.Contains(master.m_event!, row => row.event_ed_flag == 0);
        Assert.Single(master.m_blog!, entry => entry.blog_id > 1000 && ServerClock.Parse(entry.ed_date) > DateTime.Parse(date));
        Assert.NotEmpty(master.m_campaign!);
        var home = await director.Do<Mypage.Main>();
        Assert.Equal(1, home.u_loginbonus_rookie!.login_count);

        var world = Director.World;
        var sets = world.Rules.shop_sets!.Select(set => set.box_id)
            .Except((await director.Do<Sets.Main>()).products!.Where(set => IsOpen(set.ed_date)).Select(set => set.box_id)).ToArray();
        Assert.Equal(missing, $"welcome basket {sets[0]}, sets {string.Join(' ', sets[1..])}, "
            + $"exchanges {string.Join(' ', master.m_exchange!
                .Where(offer => offer.special_exchange_flag == 0 && !IsOpen(offer.ed_date)).Select(row => row.exchange_id))}, "
            + $"tryouts {string.Join(' ', world.Master.m_scout!.Select(row => row.scout_id)
                .Except(master.m_scout!.Select(row => row.scout_id)))}, "
            + $"opening later {master.m_bloom_group_ultimate_limited!.Length}");

        bool IsOpen(string? end) => ServerClock.Parse(end) > DateTime.Parse(date);
    }

    /// <summary>
    /// The first day stays, since its year names the sheet with the voices. A client that has older lines asks anew, and is in time
    /// even where the day begins first and nobody starts the game again.
    /// </summary>
    [Fact]
    public async Task WhatIsSaidOnABirthdayIsSaidEveryYear()
    {
        const int Bram = 5, OwnBirthday = 40;
        await using var director = await Director.OnDay(1);
        var known = "";
        foreach (var (date, last, isNews) in new[]
        {
            ("2027-05-28", "2026-05-30", 1), ("2027-05-29", "2027-05-30", 1), ("2027-05-31", "2027-05-30", 0), ("2028-05-29", "2028-05-30", 1),
        })
        {
            await director.ComeBack((int)(DateTime.Parse(date) - new DateTime(2027, 1, 3)).TotalDays);
            var low = await director.Do<Low.Main>();
            var line = low.master!.m_voice!.Single(line => line.chara_id == Bram && line.priority == OwnBirthday);
            Assert.Equal(("2020-05-30 00:00:00", last + " 23:59:59"), (line.op_date, line.ed_date));
            Assert.Equal((date, isNews), (date, known == $"{low.low_revision}" ? 0 : 1));
            known = director.Client.LowRevision = $"{low.low_revision}";
            await director.ComeBack((int)(DateTime.Parse(date) - new DateTime(2027, 1, 3)).TotalDays);
            Assert.Equal(0, director.Master.low_revision_flag);
        }
    }

    [Fact]
    public async Task AMedalOutlivesItsTryoutByAMonthAndThenBecomesLetters()
    {
        await using var director = await Director.OnDay(100);
        await director.Prepare(player =>
        {
            player.User.u_item = [.. player.User.u_item!, new UItemObject { item_id = SpringMedal, num = 3 }];
            player.User.u_exchange = [new() { exchange_id = MedalOffer, get_count = 1 }];
        });
        // The early end is the last of May, the last day that of June.
        await director.ComeBack(150);
        var cards = (await director.Do<Choice.Response.Main>(new Choice.Request.Main { scout_id = 9 })).scout_card_id_list!;
        var choose = new Play.Request.Main { scout_id = 9, item_id = SpringMedal, card_id = cards[0] };
        Assert.Equal(200, await director.Client.Status(choose));
        await director.ComeBack(179);
        Assert.Equal(461, await director.Client.Status(choose));
        var change = director.User.u_mypage_announce!.change_item!.Single();
        Assert.Equal((1, SpringMedal, Letter, 40u), (change.change_type, change.item_id, change.change_item_id, change.num));
        Assert.DoesNotContain(director.User.u_item!, item => item.item_id == SpringMedal);
        Assert.Contains((await director.Do<Box.Main>()).u_box!, present => present is { option_id: Letter, num: 40 });
        Assert.Equal(0, director.User.u_exchange!.Single().get_count);
    }

    [Fact]
    public async Task ABirthdaysTryoutCanBeUsedOnceAYear()
    {
        await using var director = await Director.OnDay(100);
        var exchange = new Api.Exchange.Change.Request.Main { exchange_id = MedalOffer, count = 1 };
        foreach (var day in new[] { 100, 210, 575 })
        {
            await director.ComeBack(day);
            await director.Prepare(player => player.User.u_item = [new() { item_id = Letter, num = 99 }]);
            Assert.Equal(200, await director.Client.Status(exchange));
            var cards = (await director.Do<Choice.Response.Main>(new Choice.Request.Main { scout_id = 9 })).scout_card_id_list!;
            Assert.Equal(200, await director.Client.Status(
                new Play.Request.Main { scout_id = 9, item_id = SpringMedal, card_id = cards[0] }));
            await director.ComeBack(day + 1);
            Assert.Equal(400, await director.Client.Status(exchange));
        }
    }

    [Fact]
    public async Task ANoticeGoesWithItsMission()
    {
        await using var director = await Director.OnDay(1);
        director.Switches.Luck = true;
        await director.Rehearse(1);
        await director.Rehearse(1);
        Assert.NotNull(director.User.u_mypage_announce!.last_get_task_daily_id);
        await director.ComeBack(2);
        Assert.Null(director.User.u_mypage_announce!.last_get_task_daily_id);
    }

    [Fact]
    public async Task WhoComesOnceAWeekIsToldOfAllGiftsWhateverElseIsNews()
    {
        await using var director = await Director.OnDay(1);
        Assert.Null((await director.Do<Mypage.Main>()).u_loginbonus_limited);
        var homes = new List<Mypage.Main>();
        for (var day = 8; day <= 106; day += 7)
        {
            await director.ComeBack(day);
            await director.Prepare(player =>
                (player.User.u_mypage_announce!.event_finish_flag, player.User.u_mypage_announce.last_get_title_id) = (1, 1));
            homes.Add(await director.Do<Mypage.Main>());
        }
        Assert.Equal([.. Enumerable.Range(1, 5), .. Enumerable.Range(1, 10)],
            homes.Select(home => Assert.Single(home.u_loginbonus_limited!).login_count));
        Assert.Equal([10, 30, 50, 75, 100], homes.Select(home => home.u_loginbonus_just?.login_count).OfType<int>());
    }

    [Fact]
    public async Task AnAnniversaryHasATitleScreenForAll()
    {
        await using var director = await Director.OnDay(12);
        Assert.Empty(director.Master.m_title_background!);
        await director.ComeBack(13);
        Assert.Equal(2, director.Master.m_title_background!.Single().prefab_id);
        await director.ComeBack(17);
        Assert.Empty(director.Master.m_title_background!);
    }

    [Fact]
    public async Task WhenRanksGetShorterPlayersAreRaisedAndTold()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        await fixture.Prepare(client, player => player.User.u_status!.player_exp = 250);
        var user = (await client.Do<Basic.Main>()).user!;
        Assert.Equal((3, 1), (user.u_status!.player_rank, user.u_mypage_announce!.rank_replace_old_rank));
        Assert.NotNull(user.u_mypage_announce.rank_replace_reward);
    }

    /// <summary>At rank 60 an older world had asked for as much as this one does at 69, and counted less of it for the story.</summary>
    [Fact]
    public async Task AnUpdateThatAsksForLessOpensAtOnceWhatHasBeenEarned()
    {
        await using var director = await Director.OnDay(4);
        await director.Do<Mypage.Main>();
        var (threshold, reached) = (Director.World.Rank(55)!.exp, Director.World.Rank(69)!.exp);
        await director.Prepare(player =>
        {
            (player.User.u_status!.player_rank, player.User.u_status.player_exp, player.User.u_status.story_exp) = (60, reached, 500);
            player.User.u_task_weekly!.Single(row => row.task_weekly_id == 1).clear_count = 4;
        });
        await director.ComeBack(4);
        var user = director.User;
        Assert.Equal((69, reached - threshold, 1),
            (user.u_status!.player_rank, user.u_status.story_exp, user.u_mypage_announce!.story_open_flag));
        Assert.Equal(1, user.u_task_weekly!.Single(row => row.task_weekly_id == 1).clear_flag);
    }
}
