using static K7.Game.EtudeMainFlux;

namespace K7.Game.Tests.etude;

/// <summary>What an etude works out for itself.</summary>
public sealed class EtudeTests
{
    [Theory]
    [InlineData(999, 1000, 3000, ResultType.Lose)]
    [InlineData(1000, 1000, 3000, ResultType.Win)]
    [InlineData(2999, 1000, 3000, ResultType.Win)]
    [InlineData(3000, 1000, 3000, ResultType.GreatWin)]
    [InlineData(900, 1000, 800, ResultType.GreatWin)]
    public void A_score_wins_from_the_need_and_greatly_from_the_end_of_the_gauge(
        long score, uint need, uint max, ResultType result) =>
        Assert.Equal(result, AppSceneEtudeMain.Judge(score, new() { need = need, max = max }));

    [Theory]
    [InlineData(0)]
    [InlineData(18, 0, 3)]
    [InlineData(31, 0, 1, 2, 3, 4)]
    [InlineData(1, 2, 4, 2)]
    [InlineData(0, 5)]
    public void The_first_chance_card_is_the_highest_bit(int sent, params int[] tapped)
    {
        var marks = new EtudeChanceCardIconGroup.CardBit(5);
        foreach (var card in tapped)
            marks.Change(card);
        Assert.Equal(sent, marks.Bit);
    }
}
