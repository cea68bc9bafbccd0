using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Play;
using K7.Server;

namespace K7.Game.Tests.ui;

/// <summary>
/// The whole game at its title, without a window and with all it may need at hand. Started once for a class of tests.
/// </summary>
public sealed class ShownGame : IAsyncDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("k7-shown-");
    private readonly GameServer _server;

    public ShownGame()
    {
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        _server = GameServer.Start(content, Path.Combine(_folder.FullName, "players"));
        GameSettings.Current = new GameSettings
        {
            DataFolder = Path.Combine(_folder.FullName, "data"),
            CacheFolder = Path.Combine(_folder.FullName, "cache"),
            ContentFolder = content,
            ServerUrl = _server.Address,
        };
        Driver = new Driver(GameSettings.Current, GamePlatform.Headless());
        Gallery = new Gallery(Driver);
        Gallery.Clear();
    }

    public GameScope Scope { get; } = GameScope.Begin();

    public Driver Driver { get; }

    public Gallery Gallery { get; }

    public async ValueTask DisposeAsync()
    {
        Scope.Enter();
        Driver.Dispose();
        await _server.DisposeAsync();
        _folder.Delete(recursive: true);
    }
}
