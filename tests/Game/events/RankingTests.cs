namespace K7.Game.Tests;

/// <summary>How the ranking writes places and greetings.</summary>
public class RankingTests
{
    [Theory]
    [InlineData(1u, 3u, "33.4")]
    [InlineData(2u, 3u, "66.7")]
    [InlineData(3u, 3u, "100.0")]
    [InlineData(1u, 50_000u, "0.1")]
    [InlineData(12_000_000u, 30_000_000u, "40.0")]
    [InlineData(0u, 3u, "- ")]
    [InlineData(1u, 0u, "- ")]
    [InlineData(1u, null, "- ")]
    public void A_place_is_a_share_rounded_up(uint place, uint? participants, string shown) =>
        Assert.Equal(shown, EventRankingMain.Share(place, participants));

    [Theory]
    [InlineData("12345678901234567890", "12345678901234567890")]
    [InlineData("123456789012345678901", "1234567890123456789…")]
    [InlineData("123456789012345678🎭01", "123456789012345678🎭…")]
    public void A_long_greeting_is_cut_between_letters(string greeting, string shown) =>
        Assert.Equal(shown, EventRankingItemMain.UI.BasicInfo.Shortened(greeting));
}
