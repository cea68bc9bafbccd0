/*
 * Checks the arithmetic of card growth in SysMaster and SysUser against the numbers that
 * SmallTroupe sends: highest levels, experience, parameters and the gauge. The expected values
 * depend on those tables, so a change there changes them here.
 */
namespace K7.Game.Tests.data;

public sealed class GrowthTests : DataTest
{
    public GrowthTests() => SmallTroupe.Begin();

    /// <summary>
    /// Card 21 has the 60 levels of SR, 10 for its bloom and 20 for the ultimate evolution. An
    /// unknown card has a highest level of 0.
    /// </summary>
    [Theory]
    [InlineData(20, 0, 60)]
    [InlineData(21, 0, 70)]
    [InlineData(21, 1, 90)]
    [InlineData(10, 1, 20)] // N cards gain nothing by an ultimate evolution
    [InlineData(999, 1, 0)]
    public void A_card_s_highest_level(int card, int ultimate, int level)
    {
        Assert.Equal(level, SysMaster.GetCardMaxLevel(card, ultimate));
        Assert.True(SysMaster.IsCardLevelMax(card, ultimate, level));
        Assert.False(SysMaster.IsCardLevelMax(card, ultimate, level - 1));
    }

    /// <summary>
    /// Reaching level n costs 100 + 20 * n: 140 for level 2, then 160, so level 3 needs 300 in
    /// total.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(2, 140)]
    [InlineData(3, 300)]
    [InlineData(5, 680)]
    [InlineData(90, 90780)]
    public void Experience_of_a_level(int level, uint exp) => Assert.Equal(exp, SysMaster.GetLevelTotalExp(level, 21));

    [Theory]
    [InlineData(3, 350, 0, 130)]
    [InlineData(3, 5000, 0, 0)] // more than the level can hold
    [InlineData(70, 0, 0, 0)]
    [InlineData(70, 58000, 1, 100)]
    public void Experience_to_the_next_level(int level, uint exp, int ultimate, uint missing) =>
        Assert.Equal(missing, SysMaster.GetCardNextLevelExp(21, level, exp, ultimate));

    /// <summary>
    /// Each level's share is rounded down before it is multiplied. Action is 1600 of 5000, so 730
    /// gives 233 a level: 1600 + 49 * 233 + 2 * 120 = 13257. Levels above 70 share 365 instead, and
    /// the factor comes last, rounded down again.
    /// </summary>
    [Theory]
    [InlineData(21, 1, 0, null, 2500, 1600, 900)]
    [InlineData(21, 50, 2, null, 20625, 13257, 7559)]
    [InlineData(21, 75, 2, null, 28835, 18497, 10504)]
    [InlineData(21, 75, 2, 1.15, 33160, 21271, 12079)]
    [InlineData(10, 25, 1, null, 300 + 19 * 30 + 5, 200 + 19 * 20 + 5, 5)]
    [InlineData(30, 50, 1, null, 120, 120, 120)] // a card without values of its own has no share of what levels bring
    public void Parameters_at_a_level(int card, int level, int training, double? factor, int comedy, int action, int serious) =>
        Assert.Equal(new(comedy, action, serious), SysMaster.GetCardParamator(card, level, training, factor));

    [Fact]
    public void The_gauge_of_a_card_goes_from_level_to_level()
    {
        var card = SysUser.GetCardObject(101)!;
        (card.card_level, card.card_exp) = (3, 345);
        Assert.Equal(0.25f, SysUser.CardNextLevelGauge(card, 0, 0));
        // One level and 235 experience are added first: level 4 with 580, which is 100 of the 200
        // between 480 and 680.
        Assert.Equal(0.5f, SysUser.CardNextLevelGauge(card, 1, 235));
        card.card_level = 70;
        Assert.Equal(0, SysUser.CardNextLevelGauge(card, 0, 0));
    }
}
