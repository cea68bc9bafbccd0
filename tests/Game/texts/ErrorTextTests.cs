using K7.Api;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game.Tests;

public sealed class ErrorTextTests : SavedGame
{
    /// <summary>
    /// Only the ends of the client's own refusals, which other dialogs explain, and maintenance have no text here.
    /// </summary>
    private static readonly enStatusCode[] Silent =
    [
        enStatusCode.TimeOver, enStatusCode.NotEnoughTipPoint, enStatusCode.PurchaseLimit, enStatusCode.NotEnoughCheerPoint,
        enStatusCode.ServiceUnavailable,
    ];

    [Fact]
    public async Task Every_failure_tells_the_player_something()
    {
        Restart();
        await GameTexts.Load(Managers, [Category.D_Error, Category.Cmn]);

        foreach (var status in Enum.GetValues<enStatusCode>())
            Assert.Equal(Silent.Contains(status), SysString.GetErrorNetWork(status) is "" or null);
        foreach (var type in Enum.GetValues<AppResource.ErrorType>())
        {
            var isSilent = type is AppResource.ErrorType.None or AppResource.ErrorType.Abort;
            Assert.Equal(isSilent, SysString.GetErrorResource(type) is "" or null);
        }
        Assert.Equal("A New Day", SysString.GetErrorNetWorkTitle(enStatusCode.DateChanged));
    }
}
