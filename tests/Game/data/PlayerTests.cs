/*
 * Checks what SysUser says about the player: rank, items, cards, decks, open acts, age and the
 * marks drawn on a card. The constructor loads the small troupe, whose director is rank 54 with
 * 1100 experience at noon on 9 May 2024; most expected values start from there. Tests then replace
 * parts of Player or Master and ask. The last ones build sprites and read back fill, colour and
 * visibility.
 */
using K7.Api.Shared;
using K7.Api.User;
using K7.Engine.Scene;
using K7.Engine.Ui;
using TovarLib;

namespace K7.Game.Tests.data;

public sealed class PlayerTests : DataTest
{
    public PlayerTests() => SmallTroupe.Begin();

    /// <summary>Ranks begin at 1000, 1500 and 2100, the highest.</summary>
    [Theory]
    [InlineData(54, 1100, 400, 0.2)]
    [InlineData(55, 1500, 600, 0)]
    [InlineData(56, 2220, 480, 0.2)]
    [InlineData(56, 9000, 0, 11.5)]
    public void The_way_to_the_next_rank(int rank, long exp, long missing, float gauge)
    {
        // From rank 54 the way is 500 long, and 100 of it fills 0.2. The highest rank has no next
        // one and reuses the last step of 600: at 2220, 480 are missing up to 2700. The missing
        // part stops at 0, but the gauge does not stop at 1: 6900 / 600 = 11.5.
        Player.u_status = new() { player_rank = rank, player_exp = exp };
        Assert.Equal((missing, gauge), (SysUser.NeedEXP, SysUser.ExpFillAmount));
    }

    /// <summary>
    /// Counted on top of the director's 1100: 400 reaches 1500 exactly, which is enough for rank
    /// 55, and 999 stops one short of 2100. No amount leads past the last rank.
    /// </summary>
    [Theory]
    [InlineData(399, 0)]
    [InlineData(400, 1)]
    [InlineData(999, 1)]
    [InlineData(99999, 2)]
    public void Ranks_that_experience_brings(int exp, int ranks) => Assert.Equal(ranks, SysUser.GetRankUpNum(exp));

    [Fact]
    public void Story_experience_counts_from_rank_55()
    {
        Master.m_story_episode =
        [
            new() { act_id = 1, episode_id = 1 }, new() { act_id = 1, episode_id = 2, story_open_value = 500 },
        ];
        // The first episode is read, so the next one's 500 is what counts: 500 - 120 = 380. Below
        // rank 55 the answer is 0 whatever is missing.
        Player.u_story_episode = [new() { act_id = 1, episode_id = 1 }];
        Player.u_status!.story_exp = 120;
        Assert.Equal(0, SysUser.GetNeedExp_2ndStory());
        Player.u_status.player_rank = 55;
        Assert.Equal(380, SysUser.GetNeedExp_2ndStory());
    }

    /// <summary>A reply's own array stays as it came, whoever else looks at it.</summary>
    [Fact]
    public void Items_are_put_in_order_for_the_player_alone()
    {
        UItemObject[] sent = [new() { item_id = 13, num = 4 }, new() { item_id = 5, num = 2 }, new() { item_id = 15, num = 1 }];
        SysRequest.Store.MergeUserData(new ItemSaveInfoObject { u_item = sent });
        Assert.Equal(2, SysUser.GetItemNum(5));
        // The store's list must be sorted by id for lookups, while the array that was sent still
        // begins with 13.
        Assert.Equal([5, 13, 15], Player.u_item!.Select(item => item.item_id));
        Assert.Equal(13, sent[0].item_id);
        // The 4 tickets are item 13 and the bookmark is item 15; getTicket does not count 15
        // although the player has one.
        Assert.Equal((4, 0, 1), (SysUser.TicketCount, SysUser.getTicket(15), SysUser.GetBookmarkItemCount()));
    }

    [Fact]
    public void Items_that_expired_are_not_offered()
    {
        Master.m_item =
        [
            new() { item_id = 4, item_category = 1, effect_type = 1 }, new() { item_id = 5, item_category = 1, effect_type = 2 },
        ];
        // The director was sent without items, and a missing list gives null, not an empty one.
        Assert.Null(SysUser.GetLpItemList());
        // The clock stands at 12:00:00. An item that ends in that second is gone, one that ends a
        // second later remains, and one without a date does not expire. Item 5 has another
        // effect_type.
        Player.u_item =
        [
            new() { item_id = 4, num = 1 }, new() { item_id = 4, num = 2, consume_date = "2024-05-09 12:00:00" },
            new() { item_id = 4, num = 3, consume_date = "2024-05-09 12:00:01" }, new() { item_id = 5 },
        ];
        Assert.Equal([1, 3], SysUser.GetLpItemList()!.Select(item => item.num));
    }

    [Fact]
    public void Rewards_that_the_player_has()
    {
        Player.u_card_material = [new() { card_id = 90, num = 30 }];
        // Paid and free diamonds make 110000 together and are shown as 99999. Card 10 is counted
        // by its two copies, the material card 90 by its num.
        Player.u_status = new() { diamond_purchase = 60000, diamond_free = 50000 };
        Assert.Equal((99999, 2, 30, 0), (Count(1, null), Count(20, 10), Count(20, 90), Count(100, null)));

        static int Count(int type, int? option) => SysUser.GetRewardItemCount(type, option);
    }

    [Fact]
    public void Cards_by_their_characters()
    {
        // Card 102 is of character 2, whose chara_type is 2, so the main list lacks it.
        Assert.Equal([101, 103, 104, 105], Numbers(SysUser.GetMainList()));
        Assert.Equal([102], Numbers(SysUser.GetTeamList(Sys.TeamType.SpringEnsemble)));
        // Comedy takes in attr_type 2 and 3, not just one of them.
        Assert.Equal([102, 103], Numbers(SysUser.GetAttrList(Sys.AttrType.Comedy)));

        static IEnumerable<long> Numbers(List<UCardObject> cards) => cards.Select(card => card.card_no);
    }

    /// <summary>
    /// Slots are not places: slot 1 stands at 2, slot 2 at 1, slot 4 at 0 and slot 5 at 4. Since 0
    /// is a real place, -1 says that the card is not in the deck or that the deck does not exist.
    /// </summary>
    [Theory]
    [InlineData(101, 1, 2)]
    [InlineData(102, 1, 1)]
    [InlineData(103, 1, 4)]
    [InlineData(101, 2, 0)]
    [InlineData(103, 2, -1)]
    [InlineData(101, 3, -1)]
    public void Places_on_stage(long card, int deck, int place) =>
        Assert.Equal(place, SysUser.SumUnitCardCheck(card, Sys.UnitType.Performance, deck));

    [Fact]
    public void Decks_have_all_their_slots()
    {
        Assert.Equal([101, 102, null, null, 103], SysUser.GetUnitArray(Sys.UnitType.Performance, 1)!);
        // A deck that was never saved still has five empty slots, but a kind of deck whose table
        // is missing gives null. Favorites have six slots.
        Assert.Equal(new long?[5], SysUser.GetUnitArray(Sys.UnitType.Performance, 6)!);
        Assert.Null(SysUser.GetUnitArray(Sys.UnitType.Lesson, 1));
        Player.u_deck_favorite = [new() { deck_no = 1, card_no_1 = 101 }];
        Assert.Equal([101, null, null, null, null, null], SysUser.GetUnitArray(Sys.UnitType.Favorite, 1)!);
        Assert.Null(SysUser.GetUnitArray(Sys.UnitType.Battle, 1));
    }

    /// <summary>Of a normal program only its first normal act counts; an event's is open up to the last second.</summary>
    [Theory]
    [InlineData(1, 1, "2024-05-09 12:00:00", 11)]
    [InlineData(1, 0, "2024-05-09 12:00:00", 0)]
    [InlineData(3, 1, "2024-05-09 12:00:00", 11)]
    [InlineData(3, 1, "2024-05-09 11:59:59", 0)]
    [InlineData(3, 1, null, 0)]
    [InlineData(8, 1, "2024-05-09 12:00:00", 0)]
    public void The_act_that_is_open(int programType, int isShowing, string? until, int act)
    {
        Master.m_program = [new() { program_id = 5, program_type = programType }];
        // Act 10 is not of type 1, so 11 is the first normal act. With its flag at 0 a normal
        // program has nothing open, even though 12 is showing.
        Master.m_program_performance = [Act(10, 2), Act(11, 1), Act(12, 1)];
        Player.u_program_performance =
        [
            new() { program_id = 5, performance_id = 11, showing_flag = isShowing, performance_limited_date = until },
            new() { program_id = 5, performance_id = 12, showing_flag = 1 },
        ];
        Assert.Equal(act, SysUser.Get_currentOpen_id(5));

        static Api.Master.MProgramPerformanceObject Act(int id, int type) =>
            new() { program_id = 5, performance_id = id, performance_type = type };
    }

    /// <summary>
    /// Today is 9 May 2024: whoever turns 20 today is no longer a minor.
    /// </summary>
    [Theory]
    [InlineData("2004-05-10", true)]
    [InlineData("2004-05-09", false)]
    public void A_player_comes_of_age_at_20(string birthday, bool isMinor)
    {
        Player.birthday = birthday;
        Assert.Equal(isMinor, SysUser.IsMinor);
    }

    [Fact]
    public void Days_since_registration_begin_at_midnight()
    {
        Player.in_date = "2024-03-01 23:59:00";
        // Two minutes later, but past midnight: the day of registration counts as the first, so
        // this is the second.
        SmallTroupe.Answer("2024-03-02 00:01:00");
        Assert.Equal(2, SysUser.GetTotalLoginCount());
    }

    [Theory]
    [InlineData(250, 300, "1* 1* 0.5", 3)]
    [InlineData(100, 200, "1* 0 0", 2)]
    [InlineData(150, 150, "1* 0.5 0", 3)] // no maximum that cards have: all stay as they were
    [InlineData(0, 0, "0 0 0", 0)]
    public void Intimacy_fills_three_gauges(int intimacy, int max, string fills, int shown)
    {
        var gauges = Enumerable.Range(0, 6).Select(_ => Mark()).ToArray();
        // Each gauge holds 100, so 250 fills two, which take colour 1, and half of the third. The
        // maximum decides how many are shown, and each brings a second sprite with it, hence shown
        // * 2 below.
        SysUser.SetIntimacy(intimacy, max, gauges[0], gauges[1], gauges[2], gauges[3], gauges[4], gauges[5], true);
        var seen = gauges[..3].Select(gauge => $"{gauge.FillAmount}{(ColorOf(gauge) == 1 ? "*" : "")}");
        Assert.Equal(fills, string.Join(' ', seen));
        Assert.Equal(shown * 2, gauges.Count(gauge => gauge.Object.ActiveSelf));
    }

    /// <summary>Marks that another card of the group has reached have the first colour, the card's own the second.</summary>
    [Theory]
    [InlineData(0, true, "0 -")]
    [InlineData(0, false, "- -")]
    [InlineData(1, true, "1 -")]
    [InlineData(2, true, "1 1")]
    public void Blooms_light_two_marks(int bloom, bool isMine, string marks)
    {
        // Cards 20 and 21 form bloom group 2, and 21 has bloom 1, so the group has reached the
        // first mark. A card without bloom shows that mark only when it is the player's own.
        Player.u_card_album = [new() { card_id = 20, get_type = 1 }, new() { card_id = 21, get_type = 1 }];
        Sprite first = Mark(), second = Mark();
        SysUser.SetBloom(bloom, 2, first, second, isMine);
        Assert.Equal(marks, $"{Seen(first)} {Seen(second)}");

        static string Seen(Sprite mark) => mark.Object.ActiveSelf ? $"{ColorOf(mark)}" : "-";
    }

    private static Sprite Mark()
    {
        // The colour container sits on the same object as the sprite, where ColorOf looks for it.
        var mark = new SceneObject("Mark").AddComponent<Sprite>();
        mark.Object.AddComponent<WidgetColorContainer>();
        return mark;
    }

    private static int ColorOf(Sprite mark) => mark.GetComponent<WidgetColorContainer>()!.ApplyColorIndex;
}
