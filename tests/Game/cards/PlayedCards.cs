using K7.Api;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Play;
using K7.Server;

namespace K7.Game.Tests.cards;

/// <summary>
/// The whole game at its title, without a window, with the real world and a player who has just joined. The start takes some
/// seconds, so the tests of a class share it; each may give the player other cards.
/// </summary>
public sealed class PlayedCards : IAsyncDisposable
{
    public const string Tag = "Cards";

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("k7-cards-");
    private readonly GameServer _server;

    public PlayedCards()
    {
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        _server = GameServer.Start(content, _folder.FullName);
        GameSettings.Current = new GameSettings
        {
            DataFolder = Path.Combine(_folder.FullName, "data"), CacheFolder = Path.Combine(_folder.FullName, "cache"),
            ContentFolder = content, ServerUrl = _server.Address,
        };
        Driver = new Driver(GameSettings.Current, GamePlatform.Headless(1136, 640));
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top, 120);
        Ask(answered => SysRequestPlayer.Register("Rin", "Ellis", answered));
        Ask(SysRequestInfo.Basic);
        Ask(SysRequestInfo.Low);
        SysDownload.Scene(Tag);
        Driver.WaitUntil(() => !AppResourceManager.IsDownload, "the dialogs", 60);
    }

    public Driver Driver { get; }

    /// <summary>What stands on an object below the dialog.</summary>
    public static T Part<T>(UIDialog dialog, string name) where T : class => dialog.Object.FindDeep(name)!.GetComponent<T>()!;

    /// <summary>The icons that the list shows, from the top, as the numbers of their cards.</summary>
    public static IEnumerable<long> Shown(UIDialog dialog) => IconsOf(dialog).Select(icon => icon.VirtualData!.u_card.card_no);

    public static UICardIcon IconOf(UIDialog dialog, long card_no) =>
        IconsOf(dialog).First(icon => icon.VirtualData!.u_card.card_no == card_no);

    public async ValueTask DisposeAsync()
    {
        Driver.Dispose();
        await _server.DisposeAsync();
        GameSettings.Current = new GameSettings();
        _folder.Delete(recursive: true);
    }

    private static IEnumerable<UICardIcon> IconsOf(UIDialog dialog) =>
        dialog.Object.GetComponentInChildren<UIScrollViewCamera>()!.LinkItem.Children.Where(item => item.LocalScale.X >= 0.5f)
            .OrderBy(item => int.Parse(item.Name)).Select(item => item.GetComponentInChildren<UICardIcon>()!);

    private void Ask(Action<Action<enStatusCode>> request)
    {
        var isAnswered = false;
        request(_ => isAnswered = true);
        Driver.WaitUntil(() => isAnswered, "the server");
    }
}
