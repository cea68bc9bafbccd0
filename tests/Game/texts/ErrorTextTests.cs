using System.Runtime.CompilerServices;
using K7.Api;
using K7.Packer.Texts;
using TovarLib;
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
        var content = Path.GetFullPath(Path.Combine(Here(), "../../../../content/texts"));
        File.WriteAllBytes(AppPath.GetPath("strings.sqlite3", AppPath.Type.Local), TextDatabase.Make(TextSource.Read(content)));
        Restart();
        var texts = Managers.AddComponent<FixedStringManager>();
        foreach (var category in (Category[])[Category.D_Error, Category.Cmn])
        {
            texts.LoadCategoryAsync(category);
            while (!texts.IsLoaded(category))
                await Task.Delay(1);
        }

        foreach (var status in Enum.GetValues<enStatusCode>())
            Assert.Equal(Silent.Contains(status), SysString.GetErrorNetWork(status) is "" or null);
        foreach (var type in Enum.GetValues<AppResource.ErrorType>())
            Assert.Equal(type is AppResource.ErrorType.None or AppResource.ErrorType.Abort,
                SysString.GetErrorResource(type) is "" or null);
        Assert.Equal("A New Day", SysString.GetErrorNetWorkTitle(enStatusCode.DateChanged));
    }

    private static string Here([CallerFilePath] string file = "") => file;
}
