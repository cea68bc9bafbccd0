/*
 * Pins down what SysMaster and SysUser answer about events: the stretch of a vote, rewards,
 * training gauges, boxes, draw prices, favorites and boosts. The constructor fills the store with
 * the small troupe and sets the clock before each case; a test then puts its own rows into the
 * static Master and Player tables and asks. Rows of other events are mixed in to show that they do
 * not count.
 */
using K7.Api.Master;

namespace K7.Game.Tests.data;

public sealed class EventTests : DataTest
{
    private const int Event = 7;

    public EventTests() => SmallTroupe.Begin();

    /// <summary>
    /// The vote ends on 10 May at 15:00, so BeforeEnd starts at 00:00 of the day before, 39 hours
    /// earlier. The end second itself already counts as End.
    /// </summary>
    [Theory]
    [InlineData("2024-05-08 23:59:59", Sys.VoteSection.Normal)]
    [InlineData("2024-05-09 00:00:00", Sys.VoteSection.BeforeEnd)]
    [InlineData("2024-05-10 14:59:59", Sys.VoteSection.BeforeEnd)]
    [InlineData("2024-05-10 15:00:00", Sys.VoteSection.End)]
    public void The_last_stretch_of_a_vote_begins_at_midnight(string now, Sys.VoteSection section)
    {
        Master.m_event =
        [
            new() { event_id = 1, event_type = 1 },
            new() { event_id = Event, event_type = 4, event_ed_date = "2024-05-10 15:00:00" },
        ];
        // Replaces the noon that Begin has set, so it must come before the questions.
        SmallTroupe.Today(now);
        Assert.Equal(section, SysMaster.GetEventVoteSection(Event));
        Assert.Equal(Sys.VoteSection.None, SysMaster.GetEventVoteSection(1));
    }

    [Fact]
    public void Rewards_come_spot_by_spot()
    {
        // Rows come shuffled and must be sorted by spot, then by id. IsRewardEnd marks 12, where
        // spot 1 gives way to spot 2, but not 21, after which nothing follows. The row of event 8
        // must drop out.
        Master.m_event_point_reward = [Reward(2, 21), Reward(1, 12), Reward(2, 20), Reward(1, 10), new() { event_id = 8 }];
        var rewards = SysMaster.GetEventPointRewardObjectExtensionList(Event)!;
        Assert.Equal([10, 12, 20, 21], rewards.Select(row => row.event_point_reward_id));
        Assert.Equal([false, true, false, false], rewards.Select(row => row.IsRewardEnd));

        static MEventPointRewardObject Reward(int spot, int id) =>
            new() { event_id = Event, spot_id = spot, event_point_reward_id = id };
    }

    /// <summary>A level past the last one gives the table's last row: its numbers are read at once.</summary>
    [Fact]
    public void A_training_card_tells_what_it_still_needs()
    {
        // At level 4 the gauge runs from 100 to 300 points, so 150 points fill (150 - 100) / 200 =
        // 0.25. The row of event 8 has to stay last: level 6 is not there, and the answer is that
        // row with its 7 points, although it belongs to another event.
        Master.m_event_card_level =
        [
            new() { event_id = Event, card_level = 4, point = 100 }, new() { event_id = Event, card_level = 5, point = 300 },
            new() { event_id = 8, card_level = 1, point = 7 },
        ];
        Master.m_event_card_specialtraining =
        [
            new() { event_id = Event, specialtraining = 1, count = 10 },
            new() { event_id = Event, specialtraining = 2, count = 30 },
        ];
        var card = new Api.User.UEventTrainingCardObject { event_id = Event, unit_get_point = 150, cutin_count = 5 };
        Assert.Equal(0.25f, SysUser.Get_TRA_Level_fillAmount(4, 10, Event, card));
        Assert.Equal(0, SysUser.Get_TRA_Level_fillAmount(10, 10, Event, card));
        Assert.Equal(7, SysMaster.GetEventCardLevelObject(Event, 6)!.point);
        // The highest level is that of the last row, 5, but the highest special training is 3, one
        // more than the last row's 2.
        Assert.Equal((5, 3), (SysMaster.GetEventCardMaxLevel(Event), SysMaster.GetEventCardMaxSpecialtraining(Event)));

        // Without special training the gauge counts from zero: 5 of 10. After the first it counts
        // between the rows: (15 - 10) / (30 - 10) = 0.25. Past the last row it is full, and
        // without a card it is empty.
        Assert.Equal(0.5f, SysUser.Get_TRA_SpecialTra_fillAmount(card));
        (card.specialtraining, card.cutin_count) = (1, 15);
        Assert.Equal(0.25f, SysUser.Get_TRA_SpecialTra_fillAmount(card));
        card.specialtraining = 3;
        Assert.Equal(1, SysUser.Get_TRA_SpecialTra_fillAmount(card));
        Assert.Equal(0, SysUser.Get_TRA_SpecialTra_fillAmount(null));
    }

    /// <summary>Three other boxes open only when all of the first three are empty.</summary>
    [Theory]
    [InlineData("", Sys.DudiduvType.BoxA, Sys.DudiduvType.BoxC)]
    [InlineData("AB", Sys.DudiduvType.BoxA, Sys.DudiduvType.BoxC)]
    [InlineData("ABC", Sys.DudiduvType.BoxD, Sys.DudiduvType.BoxF)]
    public void What_is_in_the_boxes(string empty, Sys.DudiduvType red, Sys.DudiduvType yellow)
    {
        // Each letter becomes a finished box: A is type 1, B is 2 and C is 3. An empty string
        // gives no rows, which must read like boxes still in use.
        Player.u_event_dudiduv =
        [
            .. from box in empty
               select new Api.User.UEventDudiduvObject { event_id = Event, dudiduv_type = box - 'A' + 1, complete_flag = 1 },
        ];
        Assert.Equal(
            (Sys.DudiduvType.None, red, yellow),
            (SysUser.GetEventDudiduvType(Event, Sys.DudiduvBox.None), SysUser.GetEventDudiduvType(Event, Sys.DudiduvBox.Red),
                SysUser.GetEventDudiduvType(Event, Sys.DudiduvBox.Yellow)));
    }

    /// <summary>
    /// Several draws are as many as are left and can be paid for, but from 2 to 10: 150 points pay
    /// for one draw, yet the price shown is for two. The third filling adds 50 twice, so a draw
    /// costs 200. The last case would cost 9,000,000,000, more than an int holds, and stops at
    /// 99,999,999, a single draw at 9,999,999.
    /// </summary>
    [Theory]
    [InlineData(100, 1, 1000, 3, 100, 300)]
    [InlineData(100, 1, 150, 3, 100, 200)]
    [InlineData(100, 1, 5000, 20, 100, 1000)]
    [InlineData(100, 3, 5000, 20, 200, 2000)] // filled for the third time
    [InlineData(1_000_000_000, 1, 9_000_000_000, 20, 9_999_999, 99_999_999)]
    public void What_draws_cost(int price, int filling, long points, int left, long once, long several)
    {
        Player.u_event = [new() { event_id = 9 }, new() { event_id = Event, remaining_event_point = points }];
        Player.u_event_dudiduv = [new() { event_id = Event, dudiduv_type = 1, loop_count = filling }];
        // Five sheets of box type 1 are drawn; the nine of type 2 must not be taken off. The two
        // master rows below add up to 5 + left, so exactly left remain.
        Player.u_event_dudiduv_sheet =
        [
            new() { event_id = Event, dudiduv_type = 1, count = 5 }, new() { event_id = Event, dudiduv_type = 2, count = 9 },
        ];
        Master.m_event_dudiduv_sheet =
        [
            new() { event_id = Event, dudiduv_type = 1, max_count = 5 },
            new() { event_id = Event, dudiduv_type = 1, max_count = left },
        ];
        var box = new MEventDudiduvObject { consume_once = price, loop_flag = 1, add_point = 50 };
        var state = SysUser.GetEventDudiduvObjectList(Event, Sys.DudiduvBox.Red);
        Assert.Equal(left, SysUser.GetPlayGachaCount(Event, Sys.DudiduvBox.Red));
        Assert.Equal(
            (once, several),
            (SysUser.GetEventDudiduvConsumePoint(box, state, Event, Sys.DudiduvBox.Red, true),
                SysUser.GetEventDudiduvConsumePoint(box, state, Event, Sys.DudiduvBox.Red, false)));
    }

    /// <summary>
    /// More points win; on equal points the earlier up_date does. The 9999 points of character 1
    /// belong to event 8 and must not matter.
    /// </summary>
    [Theory]
    [InlineData(500, "2024-05-02 10:00:00", 2)] // the first one cheered for earlier
    [InlineData(500, "2024-05-01 09:00:00", 3)]
    [InlineData(501, "2024-05-02 10:00:00", 3)]
    public void The_favorite_of_a_vote(long points, string cheered, int favorite)
    {
        Master.m_event_cheer_place = [new() { event_id = Event, chara_id = 2 }, new() { event_id = Event, chara_id = 3 }];
        Player.u_event_cheer_place =
        [
            new() { event_id = 8, chara_id = 1, cheer_point = 9999 },
            new() { event_id = Event, chara_id = 2, cheer_point = 500, up_date = "2024-05-01 10:00:00" },
            new() { event_id = Event, chara_id = 3, cheer_point = points, up_date = cheered },
        ];
        Assert.Equal(favorite, SysUser.GetEventVoteFavorite(Event)!.chara_id);
    }

    [Fact]
    public void An_event_favors_cards_and_sets_of_them()
    {
        Master.m_event_boost_card = [Boost(40, 1), Boost(21, 2), Boost(30, 5), Boost(21, 3)];
        // A copy taken before the question, to show that sorting the answer by card leaves the
        // table in the order it was served.
        var served = Master.m_event_boost_card.ToArray();
        Assert.Equal(["21 True", "30 True", "40 True"], Boosts());
        Assert.Equal(served, Master.m_event_boost_card);
        // Clearing the flag on the row of card 40 alone turns effSeason off for all three cards.
        // Card 21 has two rows but appears once.
        Master.m_event_boost_card[0].set_flag = 0;
        Assert.Equal(["21 False", "30 False", "40 False"], Boosts());

        List<MEventBoostCardObject> rows = [.. served];
        // Card 21 has boost types 2 and 3, hence two badges. For lessons it comes back once, and
        // the rows of types 1 and 5 stay out.
        Assert.Equal(["PutiSeason", "BestSeasonLesson"], SysMaster.GetSeasonBadgeList(rows, 21).Select(badge => $"{badge}"));
        Assert.Equal([21], SysMaster.GetUnitTypeBoostObjList(Sys.UnitType.Lesson, rows).Select(row => row.card_id));
        Assert.Empty(SysMaster.GetUnitTypeBoostObjList(Sys.UnitType.Battle, rows));

        static IEnumerable<string> Boosts() =>
            SysUser.GetBoostCardObjectList(1).Select(boost => $"{boost.boostObject.card_id} {boost.effSeason}");
        static MEventBoostCardObject Boost(int card, int type) => new() { card_id = card, boost_type = type, set_flag = 1 };
    }
}
