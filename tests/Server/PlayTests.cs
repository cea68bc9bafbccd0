namespace K7.Server.Tests;

using Agree = Api.Friend.Agree;
using Basic = Api.Info.Basic.Response;
using Bloom = Api.Card.Bloom;
using BoxGet = Api.Box.Get;
using BoxList = Api.Box.List.Response;
using Daily = Api.Task.Daily;
using End = Api.Lesson.End;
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
using Step = Api.Lesson.Step;
using Storage = Api.Cardstorage.List;

/// <summary>What players do, from the first request to the record it leaves.</summary>
public class PlayTests
{
    [Fact]
    public async Task ALessonGoesThroughItsTurnsAndPaysAtTheEnd()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register();
        var start = new Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 };
        Start.Response.Main begun = (await client.Send<Start.Response.Root>(start)).body!;
        Assert.Equal(16, begun.item_save_info!.u_status!.lp);
        Assert.Equal(1, begun.item_save_info.u_continue!.continue_main!.lesson_id);
        Assert.Equal(409, (await client.Send<Start.Response.Root>(start)).status_code);

        string hash = begun.hash!;
        Assert.Equal(409, (await client.Send<End.Response.Root>(new End.Request.Main { program_id = 1, lesson_id = 1, hash = hash, lesson_count = 1 })).status_code);
        for (int turn = 1; turn <= 3; turn++)
        {
            if (turn == 2)
            {
                // The player left and came back.
                Resume.Response.Main back = (await client.Send<Resume.Response.Root>(new Resume.Request.Main { program_id = 1, lesson_id = 1 })).body!;
                Assert.Equal(2, back.next_lesson_count);
                hash = back.hash!;
            }
            var request = new Step.Request.Main { program_id = 1, lesson_id = 1, hash = hash, lesson_count = turn };
            Step.Response.Main step = (await client.Send<Step.Response.Root>(request)).body!;
            Assert.Equal(409, (await client.Send<Step.Response.Root>(request)).status_code);
            Assert.InRange(step.position_no, 0, 5);
            // Tension fills up in two turns; the third is played by high actors.
            Assert.Equal(turn switch { 1 => (50, 0, 0), 2 => (50, 1, 0), _ => (0, 0, 4) }, (step.add_tension, step.actorshigh_flag, step.remaining_actorshigh));
            Assert.Equal(turn > 1 ? 1 : 0, step.rank_up_flag);
            hash = step.hash!;
        }
        End.Response.Main end = (await client.Send<End.Response.Root>(
            new End.Request.Main { program_id = 1, lesson_id = 1, hash = hash, lesson_count = 4 })).body!;
        Assert.Equal(3, end.lesson_clear!.item_event_info!.Count(good => good.type == 102));
        Assert.Equal(2, end.lesson_mission_achievement!.item_event_info!.Single().num);

        UserObject user = (await client.Send<Basic.Root>()).body!.user!;
        Assert.Null(user.u_continue!.continue_main);
        Assert.Equal((1, 3, 1030), (user.u_status!.play_lesson_count, user.u_item!.Single(item => item.item_id == 11).num, user.u_status.coin));
        Assert.Equal(2, user.u_card![0].card_level);
        // The daily mission is done, and so is the one that asks for all others.
        Assert.All(user.u_task_daily!, task => Assert.Equal(1, task.clear_flag));
        var claim = new Daily.Request.Main { task_daily_id_list = [1, 1] };
        Assert.Equal(1040, (await client.Send<Daily.Response.Root>(claim)).body!.item_save_info!.u_status!.coin);
        Assert.Empty((await client.Send<Daily.Response.Root>(claim)).body!.task_daily_achievement!.item_event_info!);
    }

    [Fact]
    public async Task TheStoryOpensEpisodeByEpisodeAndPaysOnce()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register();
        Main.Response.Main first = (await client.Send<Main.Response.Root>(new Main.Request.Main { act_id = 1, episode_id = 1 })).body!;
        Assert.Equal([(1, 1), (2, 0)], first.item_save_info!.u_story_episode!.Select(row => (row.episode_id, row.read_flag)));
        Assert.Equal(505, first.item_save_info.u_status!.diamond_free);
        Assert.Equal(471, (await client.Send<Main.Response.Root>(new Main.Request.Main { act_id = 1, episode_id = 1 })).status_code);

        Main.Response.Main second = (await client.Send<Main.Response.Root>(new Main.Request.Main { act_id = 1, episode_id = 2 })).body!;
        // The next act waits for a higher rank.
        Assert.Equal(2, second.item_save_info!.u_story_episode!.Length);
        Assert.Equal(1, second.user!.clear_section_id);
        Assert.Equal(1, second.u_illust_album!.Single().illust_album_id);
    }

    [Fact]
    public async Task ScoutsTakeTheirPriceAndFillTheCardsInOrder()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register();
        Play.Response.Main run = (await client.Send<Play.Response.Root>(new Play.Request.Main { scout_id = 1, consume_type = 3 })).body!;
        Assert.Equal(10, run.scout!.item_event_info!.Length);
        Assert.Equal(450, run.item_save_info!.u_status!.diamond_free);
        long[] numbers = [.. run.item_save_info.u_card!.Select(card => card.card_no)];
        Assert.Equal(numbers.Order().Distinct(), numbers);
        Assert.Equal(17, numbers.Length);
        // No medal is held, and none but bought diamonds count for the paid draw.
        Assert.Equal(474, (await client.Send<Play.Response.Root>(new Play.Request.Main { scout_id = 1, consume_type = 4 })).status_code);
        Assert.Equal(400, (await client.Send<Play.Response.Root>(new Play.Request.Main { scout_id = 1, consume_type = 1 })).status_code);
    }

    [Fact]
    public async Task CardsGrowOnWhatThePlayerCanSpare()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register();
        UCardObject[] cards = (await client.Send<Basic.Root>()).body!.user!.u_card!;
        // Cards 0 to 4 stand in decks; 5 and 6 are of the same kind as the first.
        long first = cards[0].card_no, spare = cards[5].card_no, other = cards[6].card_no;
        await client.Send<Lock.Response.Root>(new Lock.Request.Main { card_list = [other], favorite_flag = 1 });
        (Type Root, object Request)[] refused =
        [
            (typeof(LevelUp.Response.Root), new LevelUp.Request.Main { base_card_no = first, material_card_list = [other] }),
            (typeof(LevelUp.Response.Root), new LevelUp.Request.Main { base_card_no = first, material_card_list = [first] }),
            (typeof(LevelUp.Response.Root), new LevelUp.Request.Main { base_card_no = first, material_card_list = [spare, spare] }),
            (typeof(Sell.Response.Root), new Sell.Request.Main { sell_card_list = [cards[1].card_no] }),
            (typeof(Sell.Response.Root), new Sell.Request.Main { sell_card_list = [4711] }),
            (typeof(Bloom.Response.Root), new Bloom.Request.Main { base_card_no = cards[1].card_no, material_card_list = [spare] }),
            (typeof(Move.Response.Root), new Move.Request.Main { move_type = 1, move_card_list = [first] }),
        ];
        foreach ((Type root, object request) in refused) Assert.InRange((await client.Send(root, request)).status_code, 400, 409);

        // 200 points of experience, half as much again for the same attribute: two levels at 140 and 160. 30 coins for them, 10 for the card.
        var feed = new LevelUp.Request.Main { base_card_no = first, material_card_list = [spare] };
        ItemSaveInfoObject fed = (await client.Send<LevelUp.Response.Root>(feed)).body!.item_save_info!;
        Assert.Equal((3, 300u, 960), (fed.u_card![0].card_level, fed.u_card[0].card_exp, fed.u_status!.coin));

        await client.Send<Lock.Response.Root>(new Lock.Request.Main { card_list = [other], favorite_flag = 0 });
        var bloom = new Bloom.Request.Main { base_card_no = first, material_card_list = [other] };
        ItemSaveInfoObject bloomed = (await client.Send<Bloom.Response.Root>(bloom)).body!.item_save_info!;
        Assert.Equal((11, 5, 860), (bloomed.u_card![0].card_id, bloomed.u_card.Length, bloomed.u_status!.coin));
        Assert.Contains(bloomed.u_card_album!, entry => entry is { card_id: 11, get_type: 1 });
    }

    [Fact]
    public async Task StoredCardsAreSentOnlyWhenTheyChanged()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register();
        long spare = (await client.Send<Basic.Root>()).body!.user!.u_card![5].card_no;
        Assert.Equal(200, (await client.Send<Move.Response.Root>(new Move.Request.Main { move_type = 1, move_card_list = [spare] })).status_code);
        Storage.Response.Main list = (await client.Send<Storage.Response.Root>(new Storage.Request.Main())).body!;
        Assert.Equal(spare, list.u_card_storage!.Single().card_no);
        Assert.Null((await client.Send<Storage.Response.Root>(new Storage.Request.Main { hash = list.hash })).body!.u_card_storage);
        var sale = new Sell.Request.Main { sell_card_storage_list = [spare] };
        Assert.Equal(1032, (await client.Send<Sell.Response.Root>(sale)).body!.item_save_info!.u_status!.coin);
        Assert.Empty((await client.Send<Storage.Response.Root>(new Storage.Request.Main { hash = list.hash })).body!.u_card_storage!);
    }

    [Fact]
    public async Task WhatThePlayerHasNoRoomForWaitsInThePresentBox()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register();
        // Five medals fit, the offer gives two at a time.
        Exchange.Response.Root taken = await client.Send<Exchange.Response.Root>(new Exchange.Request.Main { exchange_id = 1, count = 3 });
        Assert.Equal((1, 5), (taken.body!.exchange_reward!.over_flag, taken.body.item_save_info!.u_item!.Single(item => item.item_id == 11).num));
        Assert.Equal(400, (await client.Send<Exchange.Response.Root>(new Exchange.Request.Main { exchange_id = 1, count = 1 })).status_code);
        Assert.Equal(461, (await client.Send<Exchange.Response.Root>(new Exchange.Request.Main { exchange_id = 2, count = 1 })).status_code);

        UBoxObject present = (await client.Send<BoxList.Root>()).body!.u_box!.Single();
        Assert.Equal((102, 1, 1), (present.type, present.num, present.new_flag));
        var get = new BoxGet.Request.Main { box_no_list = [present.box_no, present.box_no, 99] };
        BoxGet.Response.Main full = (await client.Send<BoxGet.Response.Root>(get)).body!;
        Assert.Equal((0, 1), (full.get_list!.Length, full.failure_list!.Length));
        await client.Send<Play.Response.Root>(new Play.Request.Main { scout_id = 1, consume_type = 4 });
        BoxGet.Response.Main got = (await client.Send<BoxGet.Response.Root>(get)).body!;
        Assert.Equal((1, 0), (got.get_list!.Length, got.item_save_info!.u_mypage_announce!.box_count));
    }

    [Fact]
    public async Task NeighboursBecomeFriendsAndGetOneFlowerADay()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register();
        var all = new Friends.Request.Main { all_flag = 1 };
        Friends.Response.Main lists = (await client.Send<Friends.Response.Root>(all)).body!;
        uint asking = lists.friend_accept_list!.Single().player_id, guest = lists.guest_list![0].player_id;
        Assert.Single((await client.Send<Agree.Response.Root>(new Agree.Request.Main { target_player_id_list = [asking] })).body!.friend_list!);
        var request = new Request.Request.Main { target_player_id = guest };
        Assert.Single((await client.Send<Request.Response.Root>(request)).body!.friend_request_list!);
        Assert.Equal(469, (await client.Send<Request.Response.Root>(request)).status_code);
        fixture.Switches.ClockAhead = TimeSpan.FromMinutes(10);
        lists = (await client.Send<Friends.Response.Root>(all)).body!;
        Assert.Equal(2, lists.friend_list!.Length);
        Assert.Empty(lists.friend_request_list!);

        var flowers = new Flower.Request.Main { target_player_id_list = [asking, guest, 4711] };
        Flower.Response.Main thanks = (await client.Send<Flower.Response.Root>(flowers)).body!;
        Assert.Equal(20, thanks.friend_flower!.item_event_info!.Single().num);
        Assert.All(thanks.friend_list!, friend => Assert.Equal(1, friend.flower_active_flag));
        Assert.Empty((await client.Send<Flower.Response.Root>(flowers)).body!.friend_flower!.item_event_info!);
    }
}
