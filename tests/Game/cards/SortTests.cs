/*
 * Checks the order and the filters of the card list through CardSortFilterManager.SortFilter,
 * which returns card numbers. The constructor gives the five cards different levels, bonds, a lock
 * and album entries, so that each filter has something to tell apart. Filter tests go through
 * Passing, which sorts by GetDate ascending, so their expected numbers simply rise. Some tests
 * replace the player's cards or change the master data before they sort.
 */
using K7.Game.Tests.data;

namespace K7.Game.Tests.cards;

using FilterType = SortFilterCommon.FilterType;
using OrderType = SortFilterCommon.OrderType;
using SortType = SortFilterCommon.SortType;

/// <summary>
/// Five cards: 101 of Ann in bloom (SR, comedy), 102 of Ben from the spring ensemble (SR, action), 103 of Cleo in summer (SR,
/// serious), and 104 and 105, two copies of Ann's first card (N, comedy).
/// </summary>
public sealed class SortTests : DataTest
{
    public SortTests()
    {
        SmallTroupe.Begin();
        // By index, from 101 to 105. The two nines make 102 and 103 tie on level, so later keys
        // must decide, and 20 is the highest level of card 104.
        int[] levels = [5, 9, 9, 20, 12];
        for (var i = 0; i < levels.Length; i++)
            Player.u_card![i].card_level = levels[i];
        Player.u_card![2].favorite_flag = 1;
        Player.u_card[1].specialtraining = 2;
        // Group 1 belongs to 104 and 105, whose bond is full at 100, and group 4 to 103. Cards 101
        // and 102 have no entry and sort as the lowest.
        Player.u_card_intimacy = [new() { bloom_group_id = 1, intimacy = 100 }, new() { bloom_group_id = 4, intimacy = 70 }];
        // Card_id 21 is 101 and 30 is 102. An entry alone doesn't make a card NonGuest, as
        // get_type 2 still counts as a guest.
        Player.u_card_album = [new() { card_id = 21, get_type = 1 }, new() { card_id = 30, get_type = 2 }];
    }

    /// <summary>
    /// In descending CardLevel, 103 and 102 tie at 9 and in rarity, and the higher kind puts 103
    /// first; ascending reverses that too. SortType.None gives the same order as Rarity.
    /// </summary>
    [Theory]
    // Equal cards are told apart by rarity, bloom, level, kind and number, all in the chosen direction.
    [InlineData(SortType.CardLevel, OrderType.Descending, "104 105 103 102 101")]
    [InlineData(SortType.CardLevel, OrderType.Ascending, "101 102 103 105 104")]
    [InlineData(SortType.GetDate, OrderType.Descending, "105 104 103 102 101")]
    [InlineData(SortType.CardIntimacy, OrderType.Descending, "104 105 103 101 102")]
    [InlineData(SortType.Total, OrderType.Descending, "101 104 105 102 103")]
    [InlineData(SortType.None, OrderType.Ascending, "105 104 102 103 101")]
    // A character's cards lie together, the best first.
    [InlineData(SortType.CharaId, OrderType.Ascending, "101 104 105 102 103")]
    [InlineData(SortType.CharaId, OrderType.Descending, "103 102 105 104 101")]
    // So do the copies of a card.
    [InlineData(SortType.Rarity, OrderType.Descending, "101 103 102 104 105")]
    [InlineData(SortType.Rarity, OrderType.Ascending, "105 104 102 103 101")]
    public void Cards_are_sorted_by(SortType key, OrderType order, string expected) =>
        Assert.Equal(expected,
            string.Join(' ', CardSortFilterManager.SortFilter(order, key, new SortFilterCommon.FilterData(), null, false)));

    [Fact]
    public void A_better_copy_draws_the_others_with_it()
    {
        // By level alone the order would be 3, 2, 1. Card 3 leads with level 9 and pulls its copy,
        // card 1, ahead of card 2, though that one has level 5.
        Player.u_card = [new() { card_no = 1, card_id = 30, card_level = 1 }, new() { card_no = 2, card_id = 40, card_level = 5 },
            new() { card_no = 3, card_id = 30, card_level = 9 }];
        Assert.Equal([3, 1, 2], CardSortFilterManager.SortFilter(
            OrderType.Descending, SortType.Rarity, new SortFilterCommon.FilterData(), null, false));
    }

    /// <summary>
    /// An empty list of tests lets no card through; showing all of them takes FilterType.None. Two
    /// tests that no card meets together, such as Comedy and Action, also leave nothing.
    /// </summary>
    [Theory]
    [InlineData("101 102 103 104 105", FilterType.None)]
    [InlineData("101 104 105", FilterType.Comedy)]
    [InlineData("101 102 104 105", FilterType.Spring)] // the ensemble plays along
    [InlineData("103", FilterType.NonSpring)]
    [InlineData("103", FilterType.Lock)]
    [InlineData("101", FilterType.NonGuest)] // seen with somebody else, or never: a guest
    [InlineData("104 105", FilterType.IntimacyMax)]
    [InlineData("104", FilterType.LevelMax)]
    [InlineData("103 104 105", FilterType.NonBlooming, FilterType.NonSpecialTraining)]
    [InlineData("102", FilterType.BestSeason)]
    [InlineData("", FilterType.Comedy, FilterType.Action)]
    [InlineData("")]
    public void Cards_pass_all_tests(string expected, params FilterType[] tests) =>
        Assert.Equal(expected, Passing(new() { commonFilterData = { filterTypeList = [.. tests] } }));

    /// <summary>
    /// With OR a card needs to meet just one test, yet an empty list still passes nobody.
    /// </summary>
    [Theory]
    [InlineData("101 102 104 105", FilterType.Comedy, FilterType.Action)]
    [InlineData("")]
    public void Cards_pass_one_of_the_tests(string expected, params FilterType[] tests) => Assert.Equal(
        expected,
        Passing(new() { commonFilterData = { filterTypeList = [.. tests], filterCalc = SortFilterCommon.CommonFilterCalc.OR } }));

    [Fact]
    public void Every_choice_of_a_filter_counts()
    {
        Assert.Equal("101 102 103", Passing(new() { filterTypeRarityList = [SortFilterCommon.FilterTypeRarity.SR] }));
        // Values within one list are alternatives: the action card 102 and the serious card 103
        // both pass.
        Assert.Equal("102 103",
            Passing(new() { filterTypeAttrList = [SortFilterCommon.FilterTypeAttr.Ac, SortFilterCommon.FilterTypeAttr.Sr] }));
        Assert.Equal("101", Passing(new() { filterTypePartList = [2] }));
        Assert.Equal("103", Passing(new() { filterTypeCharaList = [3] }));
        // Passing hands over card_id 30 as the event's card, which is 102. Without that list this
        // filter would have nothing to match.
        Assert.Equal("102", Passing(new() { filterTypeBoost = SortFilterCommon.FilterTypeBoost.Boost }));
        Assert.Equal("101 102 103", Passing(new() { filterTypeIntimacy = SortFilterCommon.FilterTypeIntimacy.Unachieved }));
        // An empty list differs from one that was not set: it shuts out every card, while the
        // unset lists in the cases above narrow nothing.
        Assert.Equal("", Passing(new() { filterTypeCharaList = [] }));
    }

    [Fact]
    public void An_event_raises_the_values_of_its_cards()
    {
        // Ben is worth half as much as Ann, but for the event.
        Master.m_card![3].comedy = Master.m_card[3].action = 1300;
        Player.u_card![1].card_level = 1;
        Assert.Equal([101, 102], Best(isBoostParam: false));
        // Both calls get the same event list, and isBoostParam alone decides whether it counts. At
        // half of Ann's value, a coefficient of 2.5 lifts Ben to 1.25 times hers, so 102 overtakes
        // 101.
        Assert.Equal([102, 101], Best(isBoostParam: true));

        IEnumerable<long> Best(bool isBoostParam) => CardSortFilterManager.SortFilter(
            OrderType.Descending, SortType.Total, new SortFilterCommon.FilterData(),
            [new() { card_id = 30, parameter_coefficient = "2.5" }], isBoostParam).Take(2);
    }

    /// <summary>
    /// The last argument limits the result to those numbers. 999 is not among the player's cards
    /// and drops out, and the rest is sorted anew: 101, 103 becomes 103, 101.
    /// </summary>
    [Fact]
    public void A_card_that_was_sold_is_left_out() => Assert.Equal(
        [103, 101],
        CardSortFilterManager.SortFilter(
            OrderType.Descending, SortType.GetDate, new SortFilterCommon.FilterData(), null, false, [101, 999, 103]));

    /// <summary>In the order in which the player got them.</summary>
    private static string Passing(SortFilterCommon.FilterData filter) => string.Join(' ', CardSortFilterManager.SortFilter(
        OrderType.Ascending, SortType.GetDate, filter, [new() { card_id = 30 }], false));
}
