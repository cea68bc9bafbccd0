using K7.Engine.Assets;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Play;
using K7.Server;
using K7.Server.Tests;

namespace K7.Game.Tests.assets;

/// <summary>
/// The whole game with its real content, without a window, against the real server. The server's files are a copy that a test
/// may spoil. <see cref="Restart"/> ends the run and begins the next one on the same folders.
/// </summary>
public abstract class StartedGame : IAsyncDisposable
{
    private static readonly string Content = Path.Combine(AppContext.BaseDirectory, "content");

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("k7-start-");
    private readonly GameServer _server;

    protected StartedGame()
    {
        GameScope.Begin();
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Content, "assets"), "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(_folder.FullName, "server", Path.GetRelativePath(Content, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        _server = GameServer.Start(new ServerSettings
        {
            ContentFolder = Path.Combine(_folder.FullName, "server"),
            DataFolder = Path.Combine(_folder.FullName, "players"),
            World = SmallWorld.Make(),
            Switches = Switches,
            Log = _ => { },
        });
        Restart();
    }

    /// <summary>They meet the asset server alone.</summary>
    protected ServerSwitches Switches { get; } = new() { Operation = "none" };

    protected Driver Driver { get; private set; } = null!;

    protected void Restart()
    {
        Driver?.Dispose();
        GameSettings.Current = new GameSettings
        {
            DataFolder = Path.Combine(_folder.FullName, "data"),
            CacheFolder = Path.Combine(_folder.FullName, "cache"),
            ContentFolder = Content,
            ServerUrl = _server.Address,
        };
        Driver = new Driver(GameSettings.Current, GamePlatform.Headless());
    }

    /// <summary>What was downloaded, with the time at which it came.</summary>
    protected static Dictionary<string, DateTime> FilesHere() =>
        new DirectoryInfo(AppAssetManager.PathResource).EnumerateFiles("*", SearchOption.AllDirectories)
            .ToDictionary(
                file => file.FullName[AppAssetManager.PathResource.Length..].Replace('\\', '/'), file => file.LastWriteTimeUtc);

    protected string ServerFile(string path) => OnServer(ServerNames.Resources + ServerNames.Rename(path));

    protected string OnServer(string name) => Path.Combine(_folder.FullName, "server", "assets", name);

    public async ValueTask DisposeAsync()
    {
        Driver.Dispose();
        await _server.DisposeAsync();
        _folder.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }
}
