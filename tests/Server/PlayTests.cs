namespace K7.Server.Tests;

using Agree = Api.Friend.Agree;
using Basic = Api.Info.Basic.Response;
using Bloom = Api.Card.Bloom;
using BoxGet = Api.Box.Get;
using BoxList = Api.Box.List.Response;
using Daily = Api.Task.Daily;
using End = Api.Lesson.End;
using EndWork = Api.Work.End;
using Exchange = Api.Exchange.Change;
using Flower = Api.Friend.Good;
using Friends = Api.Info.Friend;
using LevelUp = Api.Card.Selftraining;
using Lock = Api.Card.Lock;
using Main = Api.Story.Main;
using Move = Api.Cardstorage.Move;
using Play = Api.Scout.Play;
using Request = Api.Friend.Request;
using Resume = Api.Lesson.Resume;
using Sell = Api.Card.Sell;
using Start = Api.Lesson.Start;
using StartWork = Api.Work.Start;
using Step = Api.Lesson.Step;
using Storage = Api.Cardstorage.List;
using WorkPair = Api.Work.Deck;

/// <summary>What players do, from the first request to the record it leaves.</summary>
public class PlayTests
{
    [Fact]
    public async Task ANewPlayerHasFullUnitsAndAPairForJobs()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var user = (await client.Do<Basic.Main>()).user!;
        // Cards 3, 1 and 2 are the first of comedy, action and serious acting.
        Assert.Equal(["3 1 2 4 5", "1 2 3 4 5", "2 1 3 4 5", "1 2 3 4 5"], user.u_deck_performance!.Take(4)
            .Select(deck => $"{deck.card_no_1} {deck.card_no_2} {deck.card_no_3} {deck.card_no_4} {deck.card_no_5}"));
        Assert.Equal((1, 2), (user.u_deck_workspot![0].card_no_1, user.u_deck_workspot[0].card_no_2));
    }

    [Fact]
    public async Task ALessonGoesThroughItsTurnsAndPaysAtTheEnd()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var start = new Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 };
        var begun = await client.Do<Start.Response.Main>(start);
        Assert.Equal(16, begun.item_save_info!.u_status!.lp);
        Assert.Equal(1, begun.item_save_info.u_continue!.continue_main!.lesson_id);
        Assert.Equal(409, await client.Status(start));

        var hash = begun.hash!;
        Assert.Equal(409,
            await client.Status(new End.Request.Main { program_id = 1, lesson_id = 1, hash = hash, lesson_count = 1 }));
        for (var turn = 1; turn <= 3; turn++)
        {
            if (turn == 2)
            {
                // The player left and came back.
                var back = await client.Do<Resume.Response.Main>(
                    new Resume.Request.Main { program_id = 1, lesson_id = 1 });
                Assert.Equal(2, back.next_lesson_count);
                hash = back.hash!;
            }
            var request = new Step.Request.Main { program_id = 1, lesson_id = 1, hash = hash, lesson_count = turn };
            var step = await client.Do<Step.Response.Main>(request);
            Assert.Equal(409, await client.Status(request));
            Assert.InRange(step.position_no, 0, 5);
            // Tension fills up in two turns; the third is played by high actors.
            Assert.Equal(turn switch { 1 => (50, 0, 0), 2 => (50, 1, 0), _ => (0, 0, 4) },
                (step.add_tension, step.actorshigh_flag, step.remaining_actorshigh));
            // However early the ranks are reached, they don't interrupt; and what both bring is told at once.
            Assert.Equal(turn == 3 ? 1 : 0, step.rank_up_flag);
            Assert.Equal(turn == 3 ? [2] : [], step.rank_up!.item_event_info!.Select(good => good.num));
            hash = step.hash!;
        }
        // Who leaves before the last turn has shown the new rank hears of it at home.
        Assert.NotNull((await client.Do<Basic.Main>()).user!.u_mypage_announce!.rank_replace_reward);
        var end = await client.Do<End.Response.Main>(
            new End.Request.Main { program_id = 1, lesson_id = 1, hash = hash, lesson_count = 4 });
        Assert.Equal(3, end.lesson_clear!.item_event_info!.Count(good => good.type == 102));
        Assert.Equal(2, end.lesson_mission_achievement!.item_event_info!.Single().num);

        var user = (await client.Do<Basic.Main>()).user!;
        Assert.Null(user.u_continue!.continue_main);
        Assert.Null(user.u_mypage_announce!.rank_replace_reward);
        Assert.Equal((1, 3, 1030),
            (user.u_status!.play_lesson_count, user.u_item!.Single(item => item.item_id == 11).num, user.u_status.coin));
        Assert.Equal(5u, user.u_card![0].card_exp);
        // The daily mission is done, and so is the one that asks for all others.
        Assert.All(user.u_task_daily!, task => Assert.Equal(1, task.clear_flag));
        var claim = new Daily.Request.Main { task_daily_id_list = [1, 1] };
        await client.Do<Api.Mypage.Mypage.Response.Main>();
        await client.Do<Daily.Response.Main>(claim);
        Assert.Equal(10, (await client.Do<BoxList.Main>()).u_box!.Single().num);

        Assert.Equal(400, await client.Status(claim));
    }

    [Fact]
    public async Task AJobPaysWhatCanBeTrue()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var cards = (await client.Do<Basic.Main>()).user!.u_card!;
        await client.Do<WorkPair.Response.Main>(
            new WorkPair.Request.Main { card_no_1 = cards[0].card_no, card_no_2 = cards[1].card_no });
        var start = new StartWork.Request.Main { workarea_id = 1, workspot_id = 1 };
        var hash = (await client.Do<StartWork.Response.Main>(start)).hash!;
        EndWork.Request.Main Report(int coins) => new() { hash = hash, workarea_id = 1, workspot_id = 1, get_coin = coins };
        Assert.Equal(1, (await client.Do<EndWork.Response.Main>(Report(200))).injustice_flag); // too fast
        fixture.Switches.ClockAhead = TimeSpan.FromMinutes(1);
        Assert.Equal(1, (await client.Do<EndWork.Response.Main>(Report(1_000_000))).injustice_flag);
        Assert.Equal(1, (await client.Do<EndWork.Response.Main>(Report(-5))).injustice_flag);

        var end = await client.Do<EndWork.Response.Main>(Report(200));
        Assert.Equal((0, 1200, 0b11),
            (end.injustice_flag, end.item_save_info!.u_status!.coin, end.u_workspot_chara![0].workspot_chara_bit));
        Assert.Equal(1, (await client.Do<EndWork.Response.Main>(Report(200))).injustice_flag);
        Assert.Equal(459, await client.Status(start));
    }

    [Fact]
    public async Task AnEpisodePaysOnce()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var first = await client.Do<Main.Response.Main>(new Main.Request.Main { act_id = 1, episode_id = 1 });
        Assert.Equal([(1, 1), (2, 0)], first.item_save_info!.u_story_episode!.Select(row => (row.episode_id, row.read_flag)));
        Assert.Equal(505, first.item_save_info.u_status!.diamond_free);
        // The prologue comes again for who quit during the movie, and pays nothing. After it, no episode is read twice.
        var again = await client.Do<Main.Response.Main>(new Main.Request.Main { act_id = 1, episode_id = 1 });
        Assert.Empty(again.story_first_read!.item_event_info!);
        await client.Status(new Api.Tutorial.Progress.Request.Main { main_tutorial_id = 3 });
        Assert.Equal(471, await client.Status(new Main.Request.Main { act_id = 1, episode_id = 1 }));

        var second = await client.Do<Main.Response.Main>(new Main.Request.Main { act_id = 1, episode_id = 2 });
        // The next act waits for experience.
        Assert.Equal(2, second.item_save_info!.u_story_episode!.Length);
        Assert.Equal(1, second.user!.clear_section_id);
        Assert.Equal(1, second.u_illust_album!.Single().illust_album_id);
    }

    [Fact]
    public async Task TheTutorialsDrawIsGivenOnceAndAtItsStep()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var draw = new Play.Request.Main { scout_id = 9, consume_type = 3 };
        var step = new Api.Tutorial.Progress.Request.Main { main_tutorial_id = 6 };
        int[] answers =
        [
            await client.Status(draw), await client.Status(step), await client.Status(draw),
            await client.Status(draw), await client.Status(step), await client.Status(draw),
        ];
        Assert.Equal([461, 200, 200, 461, 200, 461], answers);
    }

    [Fact]
    public async Task ScoutsTakeTheirPriceAndFillTheCardsInOrder()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var run = await client.Do<Play.Response.Main>(new Play.Request.Main { scout_id = 1, consume_type = 3 });
        Assert.Equal(10, run.scout!.item_event_info!.Length);
        Assert.Equal(450, run.item_save_info!.u_status!.diamond_free);
        long[] numbers = [.. run.item_save_info.u_card!.Select(card => card.card_no)];
        Assert.Equal(numbers.Order().Distinct(), numbers);
        Assert.Equal(17, numbers.Length);
        // No medal is held, and none but bought diamonds count for the paid draw.
        Assert.Equal(474, await client.Status(new Play.Request.Main { scout_id = 1, consume_type = 4 }));
        Assert.Equal(400, await client.Status(new Play.Request.Main { scout_id = 1, consume_type = 1 }));
    }

    [Fact]
    public async Task CardsGrowOnWhatThePlayerCanSpare()
    {
        await using var fixture = Troupe(20);
        using var client = await fixture.Register();
        var cards = (await client.Do<Basic.Main>()).user!.u_card!;
        // Cards 0 to 4 stand in decks; 5 and 6 are of the same kind as the first.
        long first = cards[0].card_no, spare = cards[5].card_no, other = cards[6].card_no;
        await client.Do<Lock.Response.Main>(new Lock.Request.Main { card_list = [other], favorite_flag = 1 });
        object[] refused =
        [
            new LevelUp.Request.Main { base_card_no = first, material_card_list = [other] },
            new LevelUp.Request.Main { base_card_no = first, material_card_list = [first] },
            new LevelUp.Request.Main { base_card_no = first, material_card_list = [spare, spare] },
            new Sell.Request.Main { sell_card_list = [cards[1].card_no] },
            new Sell.Request.Main { sell_card_list = [4711] },
            new Bloom.Request.Main { base_card_no = cards[1].card_no, material_card_list = [spare] },
            new Move.Request.Main { move_type = 1, move_card_list = [first] },
        ];
        foreach (var request in refused)
            Assert.InRange(await client.Status(request), 400, 409);

        // 200 points of experience, half as much again for the same attribute: two levels at 140 and 160. 30 coins for them, 10
        // for the card.
        var feed = new LevelUp.Request.Main { base_card_no = first, material_card_list = [spare] };
        var fed = (await client.Do<LevelUp.Response.Main>(feed)).item_save_info!;
        Assert.Equal((3, 300u, 960), (fed.u_card![0].card_level, fed.u_card[0].card_exp, fed.u_status!.coin));

        await client.Do<Lock.Response.Main>(new Lock.Request.Main { card_list = [other], favorite_flag = 0 });
        var bloom = new Bloom.Request.Main { base_card_no = first, material_card_list = [other] };
        var bloomed = (await client.Do<Bloom.Response.Main>(bloom)).item_save_info!;
        Assert.Equal((11, 6, 860), (bloomed.u_card![0].card_id, bloomed.u_card.Length, bloomed.u_status!.coin));
        Assert.Contains(bloomed.u_card_album!, entry => entry is { card_id: 11, get_type: 1 });
    }

    [Fact]
    public async Task PracticeThatWouldTeachNothingIsRefused()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        await fixture.Prepare(client, player => (player.User.u_card![0].card_level, player.User.u_card[0].card_exp) =
            (40, CardGrowth.TotalExp(SmallWorld.Make().Rules.card, 2, 40)));
        Assert.Equal(400, await client.Status(new LevelUp.Request.Main { base_card_no = 1, material_card_list = [6] }));
        Assert.Equal((7, 1000), ((await client.Do<Basic.Main>()).user!.u_card!.Length,
            (await client.Do<Basic.Main>()).user!.u_status!.coin));
    }

    [Fact]
    public async Task AFullPresentBoxLosesNothingAndGrowsNoFurther()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        await fixture.Prepare(client, player => player.User.u_box =
            [.. Enumerable.Range(1, 500).Select(no => new UBoxObject { box_no = no, type = 102, option_id = 11, num = 1 })]);
        // There is room for five of the six.
        await client.Do<Exchange.Response.Main>(new Exchange.Request.Main { exchange_id = 1, count = 3 });
        var box = (await client.Do<BoxList.Main>()).u_box!;
        Assert.Equal((500, 501), (box.Length, box.Sum(present => present.num)));
    }

    [Fact]
    public async Task SixActorsStayAndCardsForSaleAreNone()
    {
        await using var fixture = Troupe(910, 900, 900);
        using var client = await fixture.Register();
        // Cards 1 to 5 stand in decks, 6 and 7 can be spared, and 8 is only good for selling.
        object[] refused =
        [
            new LevelUp.Request.Main { base_card_no = 1, material_card_list = [6, 7] },
            new Bloom.Request.Main { base_card_no = 1, material_card_list = [6, 7] },
            new Sell.Request.Main { sell_card_list = [6, 7] },
            new Move.Request.Main { move_type = 1, move_card_list = [6, 7] },
            new LevelUp.Request.Main { base_card_no = 1, material_card_list = [8] },
            new LevelUp.Request.Main { base_card_no = 8, material_card_list = [6] },
            new Api.Deck.Performance.Request.Main { deck_performance = [new() { deck_no = 4, card_no_1 = 8 }] },
        ];
        foreach (var request in refused)
            Assert.InRange(await client.Status(request), 400, 409);

        // A battle deck protects nobody, and does without whoever leaves.
        await client.Do<Api.Deck.Battle.Response.Main>(
            new Api.Deck.Battle.Request.Main
            {
                deck_battle = [new() { deck_no = 1, card_no_1 = 1, card_no_2 = 6, main_deck_flag = 1 }],
            });
        Assert.Equal(200, await client.Status(new Sell.Request.Main { sell_card_list = [6, 8] }));
        var feed =
            new LevelUp.Request.Main { base_card_no = 1, material_card_material_list = [new() { card_id = 900, num = 2 }] };
        Assert.Equal([], (await client.Do<LevelUp.Response.Main>(feed)).item_save_info!.u_card_material);
        var user = (await client.Do<Basic.Main>()).user!;
        Assert.Equal(6, user.u_card!.Length);
        Assert.True(user.u_deck_battle is [{ card_no_1: 1, card_no_2: null, main_deck_flag: 1 }]);
    }

    [Fact]
    public async Task TwentyCardsGoAtOnceAndNoMore()
    {
        await using var fixture = Troupe([.. Enumerable.Repeat(20, 60)]);
        using var client = await fixture.Register();
        Func<long[], object>[] requests =
        [
            cards => new Sell.Request.Main { sell_card_list = cards },
            cards => new Move.Request.Main { move_type = 1, move_card_list = cards },
            cards => new LevelUp.Request.Main { base_card_no = 1, material_card_list = cards },
        ];
        foreach (var request in requests)
        {
            long[] last = [.. (await client.Do<Basic.Main>()).user!.u_card!.TakeLast(21).Select(card => card.card_no)];
            Assert.Equal(400, await client.Status(request(last)));
            Assert.Equal(200, await client.Status(request(last[1..])));
        }
    }

    [Fact]
    public async Task NobodyBloomsInTheMiddleOfHisLesson()
    {
        await using var fixture = Troupe(10, 10);
        using var client = await fixture.Register();
        // Card 1 takes the lesson; 6 to 9 are of its kind.
        Assert.Equal(200, await client.Status(new Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 }));
        Assert.Equal(409, await client.Status(new Bloom.Request.Main { base_card_no = 1, material_card_list = [7] }));
        Assert.Equal(200, await client.Status(new Bloom.Request.Main { base_card_no = 6, material_card_list = [7] }));
    }

    [Fact]
    public async Task StoredCardsAreSentOnlyWhenTheyChanged()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var spare = (await client.Do<Basic.Main>()).user!.u_card![5].card_no;
        Assert.Equal(200, await client.Status(new Move.Request.Main { move_type = 1, move_card_list = [spare] }));
        var list = await client.Do<Storage.Response.Main>(new Storage.Request.Main());
        Assert.Equal(spare, list.u_card_storage!.Single().card_no);
        Assert.Null((await client.Do<Storage.Response.Main>(new Storage.Request.Main { hash = list.hash })).u_card_storage);
        var sale = new Sell.Request.Main { sell_card_storage_list = [spare] };
        Assert.Equal(1032, (await client.Do<Sell.Response.Main>(sale)).item_save_info!.u_status!.coin);
        Assert.Empty((await client.Do<Storage.Response.Main>(new Storage.Request.Main { hash = list.hash })).u_card_storage!);
    }

    [Fact]
    public async Task WhatThePlayerHasNoRoomForWaitsInThePresentBox()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        // Five medals fit, the offer gives two at a time.
        var offer = new Exchange.Request.Main { exchange_id = 1, count = 3 };
        var taken = await client.Do<Exchange.Response.Main>(offer);
        Assert.Equal(1, taken.exchange_reward!.over_flag);
        Assert.Equal(5, taken.item_save_info!.u_item!.Single(item => item.item_id == 11).num);
        Assert.Equal(400, await client.Status(new Exchange.Request.Main { exchange_id = 1, count = 1 }));
        Assert.Equal(461, await client.Status(new Exchange.Request.Main { exchange_id = 2, count = 1 }));

        var present = (await client.Do<BoxList.Main>()).u_box!.Single();
        Assert.Equal((102, 1, 1), (present.type, present.num, present.new_flag));
        var get = new BoxGet.Request.Main { box_no_list = [present.box_no, present.box_no, 99] };
        var full = await client.Do<BoxGet.Response.Main>(get);
        Assert.Equal((0, 1), (full.get_list!.Length, full.failure_list!.Length));
        await client.Do<Play.Response.Main>(new Play.Request.Main { scout_id = 1, consume_type = 4 });
        var got = await client.Do<BoxGet.Response.Main>(get);
        Assert.Equal((1, 0), (got.get_list!.Length, got.item_save_info!.u_mypage_announce!.box_count));
    }

    [Theory]
    [InlineData(99, new long[] { 3, 2, 1 })]
    [InlineData(1, new long[] { 3, 1, 2 })]
    [InlineData(0, new long[] { 3, 1, 2 })]
    public async Task ActorsWithoutRoomStandLastInThePresentBox(int room, long[] order)
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        await fixture.Prepare(client, player =>
        {
            player.User.u_status!.card_max = player.User.u_card!.Length + room;
            player.User.u_box =
            [
                new() { box_no = 1, type = (int)ItemType.Coin, num = 1 },
                new() { box_no = 2, type = (int)ItemType.Card, num = 2, option_id = 10 },
                new() { box_no = 3, type = (int)ItemType.Coin, num = 1 },
            ];
        });
        Assert.Equal(order, (await client.Do<BoxList.Main>()).u_box!.Select(present => present.box_no));
    }

    [Fact]
    public async Task ACardThatOnlyANewerWorldKnowsStaysInThePresentBox()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        await fixture.Prepare(client, player => player.User.u_box =
        [
            new() { box_no = 1, type = (int)ItemType.Coin, num = 1 },
            new() { box_no = 2, type = (int)ItemType.Card, num = 1, option_id = 99999 },
            new() { box_no = 3, type = (int)ItemType.TrainingCard, num = 1, option_id = 99999 },
        ]);
        long[] all = [.. (await client.Do<BoxList.Main>()).u_box!.Select(present => present.box_no)];
        Assert.Equal([1, 3, 2], all);
        var got = await client.Do<BoxGet.Response.Main>(new BoxGet.Request.Main { box_no_list = all });
        Assert.Equal((1, 2), (got.get_list!.Single().box_no, got.failure_list!.Length));
        Assert.Equal(2, got.item_save_info!.u_mypage_announce!.box_count);
    }

    [Fact]
    public async Task OfSeveralCardsInAPresentThoseAreTakenThatFindRoom()
    {
        await using var director = await Director.OnDay(1);
        var cardId = director.User.u_card![0].card_id;
        await director.Prepare(player =>
        {
            player.User.u_box = [new() { box_no = 900, type = 20, option_id = cardId, num = 5 }];
            player.User.u_status!.card_max = player.User.u_card!.Length + 2;
        });
        var got = await director.Do<BoxGet.Response.Main>(new BoxGet.Request.Main { box_no_list = [900] });
        Assert.Equal((2, 3), (got.get_list!.Single().num, got.failure_list!.Single().num));
        // The others keep their row.
        Assert.NotEqual(900, got.get_list![0].box_no);
        Assert.Equal((900, 3), ((await director.Do<BoxList.Main>()).u_box!.Single().box_no, got.failure_list![0].num));
    }

    [Fact]
    public async Task NeighboursBecomeFriendsAndGetOneFlowerADay()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var all = new Friends.Request.Main { all_flag = 1 };
        var lists = await client.Do<Friends.Response.Main>(all);
        uint asking = lists.friend_accept_list!.Single().player_id, guest = lists.guest_list![0].player_id;
        Assert.Single(
            (await client.Do<Agree.Response.Main>(new Agree.Request.Main { target_player_id_list = [asking] })).friend_list!);
        var request = new Request.Request.Main { target_player_id = guest };
        Assert.Single((await client.Do<Request.Response.Main>(request)).friend_request_list!);
        Assert.Equal(469, await client.Status(request));
        fixture.Switches.ClockAhead = TimeSpan.FromMinutes(10);
        lists = await client.Do<Friends.Response.Main>(all);
        Assert.Equal(2, lists.friend_list!.Length);
        Assert.Empty(lists.friend_request_list!);

        var flowers = new Flower.Request.Main { target_player_id_list = [asking, guest, 4711] };
        var thanks = await client.Do<Flower.Response.Main>(flowers);
        Assert.Equal(20, thanks.friend_flower!.item_event_info!.Single().num);
        Assert.All(thanks.friend_list!, friend => Assert.Equal(1, friend.flower_active_flag));
        Assert.Empty((await client.Do<Flower.Response.Main>(flowers)).friend_flower!.item_event_info!);

        // The next day each has one for the player.
        fixture.Switches.ClockAhead = TimeSpan.FromDays(1);
        await client.Do<Basic.Main>();
        Assert.Equal(2, (await client.Do<Api.Mypage.Mypage.Response.Main>()).friend_flower_count);
    }

    // A server whose new players have these cards besides the usual ones.
    private static ServerFixture Troupe(params int[] more)
    {
        var world = SmallWorld.Make();
        world.Rules.new_player!.cards = [.. world.Rules.new_player.cards!, .. more];
        return new ServerFixture(world);
    }
}
