/*
 * Checks two wordings on their own, without a running game: the time left for a present, and the
 * cut of a long greeting.
 */
using Unit = K7.Game.PresentData.DateData.Unit;

namespace K7.Game.Tests;

public sealed class RewardWordingTests
{
    [Theory]
    [InlineData("2027-01-06 11:00:00", Unit.Day, 1)]
    [InlineData("2027-01-04 17:30:00", Unit.Hour, 5)]
    [InlineData("2027-01-04 12:45:00", Unit.Min, 45)]
    [InlineData("2027-01-04 12:00:30", Unit.Sec, 1)]
    [InlineData("", Unit.None, -999)]
    [InlineData("soon", Unit.None, -999)]
    public void A_present_tells_only_the_largest_unit_of_its_time_left(string limit, Unit unit, int number)
    {
        var left = new PresentData.DateData(new DateTime(2027, 1, 4, 12, 0, 0), limit);
        Assert.Equal((unit, number, unit == Unit.None), (left.getMaxUnitType(), left.GetMaxUnitNum(), left.IsNone()));
    }

    /// <summary>
    /// Above fifteen UTF-16 units the text is cut and gets an ellipsis. A cut at 15 would split the
    /// emoji's surrogate pair or part the accent from its e, so it falls back to 14.
    /// </summary>
    [Theory]
    [InlineData("Fifteen letters", "Fifteen letters")]
    [InlineData("Sixteen letters!", "Sixteen letters…")]
    [InlineData("Fourteen, and 🎭!", "Fourteen, and …")]
    [InlineData("Meet me at cafe\u0301s", "Meet me at caf…")]
    public void A_greeting_is_cut_between_whole_characters(string greeting, string shown) =>
        Assert.Equal(shown, FriendScrollItem.Shorten(greeting));
}
