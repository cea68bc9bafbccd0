/*
 * Builds a game on temporary folders and a real asset server beside it, so that tests can
 * download, spoil and reload files. A test calls Serve to pack the server's files, FetchManifest
 * to take over their list, then Ask and StepUntil to fetch them. Nothing advances unless a frame
 * is run, so waiting means stepping the current world. The platform, the server and the folders
 * outlive a Restart; the run and its managers do not.
 */
using System.Diagnostics;
using K7.Api;
using K7.Engine.Assets;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Packer.Packing;
using K7.Server;
using K7.Server.World;

namespace K7.Game.Tests.assets;

/// <summary>
/// A game that fetches its files from the real asset server, on loopback. The test says what the server has;
/// <see cref="Restart"/> ends the run and begins the next one on the same folders.
/// </summary>
public abstract class AssetGame : IAsyncDisposable
{
    private const string Tag = "Test";

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("k7-assets-");
    private readonly GamePlatform _platform = GamePlatform.Headless();
    private readonly GameServer _server;
    private GameRun _run = null!;

    protected AssetGame()
    {
        GameScope.Begin();
        GameSettings.Current = new GameSettings
        {
            DataFolder = Folder("data"),
            CacheFolder = Folder("cache"),
            ContentFolder = Folder("game"),
        };
        // The server must be running before Restart, which hands its address to the game.
        _server = GameServer.Start(new ServerSettings
        {
            ContentFolder = Folder("server"),
            DataFolder = Folder("players"),
            Switches = Switches,
            World = new GameWorld(new(), new()),
            Log = _ => { },
        });
        Restart();
    }

    protected ServerSwitches Switches { get; } = new();

    /// <summary>
    /// Looked up at each use, because Restart replaces the managers.
    /// </summary>
    protected static AppAssetManager Assets => AppResourceManager.AssetManager!;

    protected void Restart()
    {
        // There is no run yet when the constructor calls this.
        _run?.Dispose();
        _run = new GameRun(GameSettings.Current, _platform);
        var managers = new SceneObject("Resource");
        managers.AddComponent<AppTime>();
        managers.AddComponent<AppTagManager>();
        managers.AddComponent<AppErrorReportManager>();
        managers.AddComponent<AppResourceManager>();
        managers.AddComponent<AppSaveDataManager>();
        // Hands over the config answer as if the API had sent it, so that the resource address
        // points to the local server before Setup is called.
        managers.AddComponent<ApiCommManager>().DataStoreReader.Accept(enApiType.InfoConfig, new Api.Info.Config.Response.Root
        {
            status_code = 200,
            body = new() { base_url_resource = $"{_server.Address}assets/" },
        }, null);
        AppResourceManager.Setup();
    }

    /// <summary>Packs files as what the server has from now on, with the manifest.</summary>
    protected void Serve(params PackedFile[] files)
    {
        // The files given are the whole list: one that was served before and isn't passed again is
        // missing from the new manifest. Each job carries a hash of its bytes, so changed content
        // makes a different job.
        var packer = new ContentPacker(Folder("server"), new Shipping(""));
        packer.Run([.. files.Select(file => new Job(file.Path, $"{Fnv64.Of(file.Bytes)}", () => [file]))]);
        Assert.Empty(packer.Errors);
    }

    /// <summary>Where a file of the server lies, to be spoilt.</summary>
    protected string ServerFile(string path) => OnServer(ServerNames.Resources + ServerNames.Rename(path));

    protected string OnServer(string name) => Path.Combine(Folder("server"), "assets", name);

    /// <summary>
    /// Waits for the end of the download, not for its success; a refused list also returns
    /// normally, and the test must look at the outcome.
    /// </summary>
    protected void FetchManifest()
    {
        Assets.DownloadManifest();
        StepUntil(() => !AppResourceManager.IsDownload);
    }

    /// <summary>
    /// A file that is here already, or that the list doesn't know, gives a request that is done on
    /// return. Others need frames.
    /// </summary>
    protected static AppResourceManager.Request Ask(string path, Action<string>? finished = null, string tag = Tag) =>
        AppResourceManager.Download(path, tag, finished)!;

    protected void StepUntil(Func<bool> condition)
    {
        // The limit is real time, since the server answers on threads of its own; the sleep leaves
        // them room. A condition that holds already costs no frame, and an exception thrown in a
        // frame reaches the caller.
        var limit = Stopwatch.StartNew();
        while (!condition())
        {
            Assert.True(limit.Elapsed < TimeSpan.FromSeconds(20), "It takes too long.");
            World.Current.Frame(0.001);
            Thread.Sleep(1);
        }
    }

    protected void Step(double seconds = 0.001) => World.Current.Frame(seconds);

    /// <summary>What lies below the game's folder of downloaded files.</summary>
    protected static string[] FilesHere() =>
        Directory.Exists(AppAssetManager.PathResource)
            ? [.. Directory.EnumerateFiles(AppAssetManager.PathResource, "*", SearchOption.AllDirectories)
                .Select(file => file[AppAssetManager.PathResource.Length..].Replace('\\', '/')).Order(StringComparer.Ordinal)]
            : [];

    public async ValueTask DisposeAsync()
    {
        // The game and the server work in the folder, so both must have ended before it is
        // deleted.
        _run.Dispose();
        _platform.Dispose();
        await _server.DisposeAsync();
        _folder.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    private string Folder(string name) => Path.Combine(_folder.FullName, name);
}
