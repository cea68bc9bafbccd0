using K7.Game;
using K7.Server;

namespace K7.Play;

/// <summary>A game that nobody has played yet: its own server and a folder of its own, which goes with it.</summary>
public sealed class FreshGame : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("k7-play-").FullName;
    private readonly GameServer? _server;

    /// <param name="args">Settings as the game itself takes them. With a ServerUrl, no server is started.</param>
    public FreshGame(params string[] args)
    {
        Settings = GameSettings.Load([$"--DataFolder={_data}", $"--CacheFolder={_data}/cache", .. args]);
        if (Settings.ServerUrl is null)
        {
            _server = GameServer.Start(Settings.ContentFolder, _data);
            GameSettings.Current = Settings = Settings with { ServerUrl = _server.Address };
        }
    }

    public GameSettings Settings { get; }

    public void Dispose()
    {
        _server?.DisposeAsync().AsTask().Wait();
        Directory.Delete(_data, recursive: true);
    }
}
