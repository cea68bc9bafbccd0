/*
 * Checks the automatic choices of actors: units for lessons and for acts, partners for levelling
 * up, and the rarity buttons. The constructor sets up the same small troupe for every case, and
 * the tests then add bonds, event favourites or other cards before they ask for a ranking.
 * Rankings are compared as card numbers in order, so a change in any tie-break shows up.
 */
using K7.Game.Tests.data;

namespace K7.Game.Tests.cards;

using Acting = MemberRecommendDigest.SelectAttribute;
using Boost = MemberUnitLesson.SelectBoost;
using Rarity = MemberLevelUpRecommended.RarityButtonType;
using Season = MemberUnitLesson.SelectSeason;

/// <summary>
/// Five actors: 101 (SR, comedy, spring, the strongest), 102 (SR, action, spring), 103 (SR, serious, summer), and 104 and 105,
/// two copies of one card (N, comedy, spring).
/// </summary>
public sealed class RecommendationTests : DataTest
{
    public RecommendationTests()
    {
        SmallTroupe.Begin();
        foreach (var card in Player.u_card!)
            card.card_level = 1;
        // Index 3 is card 104. The extra level puts it before its copy 105, which would otherwise
        // be equal.
        Player.u_card[3].card_level = 2;
    }

    /// <summary>
    /// The team outranks the bond: for Spring, 104 and 105 come before 103 although their bond is
    /// full.
    /// </summary>
    [Theory]
    // The closest first, but last those with whom the bond can't grow any more.
    [InlineData(Boost.All, Season.All, "102 101 103 104 105")]
    [InlineData(Boost.All, Season.Summer, "103 102 101 104 105")]
    [InlineData(Boost.All, Season.Spring, "102 101 104 105 103")]
    // Favourites by what they bring, each within its team.
    [InlineData(Boost.BoostMember, Season.All, "104 105 103 102 101")]
    [InlineData(Boost.BoostMember, Season.Summer, "103 104 105 102 101")]
    public void A_lesson_unit_is_ranked_by_team_event_and_bond(Boost boost, Season season, string expected)
    {
        Player.u_card_intimacy = [new() { bloom_group_id = 1, intimacy = 100 }, new() { bloom_group_id = 3, intimacy = 70 }];
        // Only boost types 3 and 4 help in a lesson. Card_id 10 (104 and 105) brings 6 points and
        // leads, 40 (103) follows with 2, and the 60 points of card_id 21 (101) have type 1 and
        // don't lift it.
        Master.m_event_boost_card =
        [
            new() { card_id = 10, boost_type = 3, bonus_event_point = 6 },
            new() { card_id = 40, boost_type = 4, bonus_event_point = 2 },
            new() { card_id = 21, boost_type = 1, bonus_event_point = 60 },
        ];
        Assert.Equal(expected, string.Join(' ', LessonRecommended.UnitRecommendedClassSort(boost, season)));
    }

    [Theory]
    [InlineData(Acting.All, "", "101 104 105 103 102")]
    [InlineData(Acting.Serious, "", "103 101 104 105 102")]
    // A set takes three groups, and only one card of each.
    [InlineData(Acting.All, "10:1:set 30:1:set 40:1:set", "104 103 102 105 101")]
    [InlineData(Acting.All, "10:1:set 30:1:set", "104 105 102 101 103")]
    // A revival's favourites count in place of all others.
    [InlineData(Acting.All, "10:1:set 30:1:set 21:1:set 40:5", "103 101 104 105 102")]
    public void A_unit_for_acts_is_ranked_by_lead_set_and_strength(Acting lead, string boosts, string expected)
    {
        // Each word reads card_id:boost_type, with an optional third part that marks a member of a
        // set. An empty string gives no favourites.
        Master.m_event_boost_card =
        [
            .. from boost in boosts.Split(' ', StringSplitOptions.RemoveEmptyEntries)
               let parts = boost.Split(':')
               select new Api.Master.MEventBoostCardObject
               {
                   // The number of parts gives the flag: "10:1:set" has three, so 1, and "40:5"
                   // has two, so 0. With one coefficient for all, the order among favourites comes
                   // from the cards themselves.
                   card_id = int.Parse(parts[0]),
                   boost_type = int.Parse(parts[1]),
                   set_flag = parts.Length - 2,
                   parameter_coefficient = "1.5",
               },
        ];
        Assert.Equal(
            expected,
            string.Join(' ', PerformanceRecommended.Recommended(MemberRecommendDigest.SelectParam.Boost, Acting.All, lead)));
    }

    [Fact]
    public void Places_that_nobody_can_fill_stay_empty()
    {
        Player.u_card = [Player.u_card![0], new() { card_no = 106, card_id = 90, card_level = 1 }];
        // The result keeps its five places and marks the vacant ones with -1; card 106 is not
        // placed.
        Assert.Equal([101, -1, -1, -1, -1], LessonRecommended.UnitRecommendedClassSort(Boost.All, Season.All));
    }

    [Fact]
    public void Partners_that_were_passed_over_are_not_chosen_after_all()
    {
        // Two of the three candidates with cardId 90 were chosen, so two may come back, not three.
        // The result follows the order of the candidates, not that of the choice.
        List<SelectCardData> candidates = [new(90), new(90), new(90), new(91)], chosen = [new(91), new(90), new(90)];
        Assert.Equal(
            [90, 90, 91], MemberLevelUp.ScrollViewCtrlGroup.viewCardSort(candidates, chosen).Select(partner => partner.cardId));
    }

    /// <summary>
    /// Pressing starts from All. A first rarity replaces All, a second press takes a rarity away,
    /// and both an empty choice and a complete one (N, R and SR) turn back into All.
    /// </summary>
    [Theory]
    [InlineData("SR N", "SR N")]
    [InlineData("N R SR", "All")]
    [InlineData("R R", "All")]
    [InlineData("R SR All", "All")]
    public void Rarities_are_some_or_all(string presses, string expected) => Assert.Equal(expected, string.Join(' ',
        presses.Split(' ').Select(Enum.Parse<Rarity>).Aggregate((List<Rarity>)[Rarity.All], MemberLevelUpRecommended.Pressed)));
}
