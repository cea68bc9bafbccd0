using K7.Engine.Assets;
using K7.Game;
using K7.Server;

namespace K7.Play;

/// <summary>A game that nobody has played yet: its own server and a folder of its own, which goes with it.</summary>
public sealed class FreshGame : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("k7-play-").FullName;

    /// <param name="args">Settings as the game itself takes them. With a ServerUrl, no server is started.</param>
    public FreshGame(params string[] args) : this(server => server, args)
    {
    }

    /// <param name="adjust">Changes the server's settings.</param>
    public FreshGame(Func<ServerSettings, ServerSettings> adjust, string[] args)
    {
        Settings = GameSettings.Load([$"--DataFolder={_folder}", $"--CacheFolder={_folder}/cache", .. args]);
        if (Settings.ServerUrl is not null)
            return;
        Server = GameServer.Start(adjust(new() { ContentFolder = Settings.ContentFolder, DataFolder = $"{_folder}/Server" }));
        GameSettings.Current = Settings = Settings with { ServerUrl = Server.Address };
    }

    public GameSettings Settings { get; }

    public GameServer? Server { get; }

    /// <summary>The settings of another device that plays on the same server.</summary>
    public GameSettings SettingsOf(string device) =>
        Settings with { DataFolder = $"{_folder}/{device}", CacheFolder = $"{_folder}/{device}/cache" };

    /// <summary>Newer assets for the server, in which the file of that path is another one.</summary>
    public string MakeUpdate(string path)
    {
        var (now, newer) = ($"{Settings.ContentFolder}/assets/", $"{_folder}/newer/");
        Container.TryOpen(File.ReadAllBytes(now + ServerNames.Manifest), out _, out var payload);
        var manifest = AppManifestData.FromBytes(payload);
        var entry = manifest.assets.Single(asset => $"{manifest.dirs[asset.dirId]}/{asset.name}" == path.ToLowerInvariant());
        var file = ServerNames.Resources + ServerNames.Rename(path.ToLowerInvariant());
        // Nobody reads what follows an asset's end.
        byte[] bytes = [.. File.ReadAllBytes(now + file), 0];
        (manifest.version, entry.checksum, entry.size) = (manifest.version + 1, Fnv64.Of(bytes), (uint)bytes.Length);
        Write(file, bytes);
        Write(ServerNames.Manifest, Container.Wrap(AssetKind.Manifest, manifest.ToBytes()));
        return newer;

        void Write(string name, byte[] content)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(newer + name)!);
            File.WriteAllBytes(newer + name, content);
        }
    }

    public void Dispose()
    {
        Server?.DisposeAsync().AsTask().Wait();
        Directory.Delete(_folder, recursive: true);
    }
}
