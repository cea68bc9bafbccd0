using System.Net;
using System.Net.Sockets;
using K7.Server.Http;
using K7.Server.Store;
using K7.Server.World;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace K7.Server;

/// <summary>
/// The game server: players, world, assets and pages, on one port of this machine that others can't reach. Starting it costs the
/// caller a socket; the rest happens on other threads, and requests that come early wait for it.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    private const int LargestRequest = 256 * 1024, MostLines = 1000;

    private readonly IDisposable _folder;
    private readonly Task _running;
    private readonly TaskCompletionSource _ended = new(TaskCreationOptions.RunContinuationsAsynchronously);

    private GameServer(ServerSettings settings)
    {
        _folder = FolderLock.Take(settings.DataFolder);
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        try
        {
            socket.Bind(new IPEndPoint(IPAddress.Loopback, settings.Port));
            socket.Listen(512);
        }
        catch
        {
            socket.Dispose();
            _folder.Dispose();
            throw;
        }
        var place = (IPEndPoint)socket.LocalEndPoint!;
        Address = new Uri($"http://{place}/");
        Context = Task.Run(() => Open(settings));
        _running = Task.Run(() => Run(settings, socket, place));
    }

    /// <summary>The base URL of everything the server offers.</summary>
    public Uri Address { get; }

    /// <summary>
    /// Ends when the players are at hand, or with a <see cref="StorageFault"/>, which every request is then told.
    /// </summary>
    public Task Opened => Context;

    /// <summary>What requests are served from, once its files are open.</summary>
    internal Task<ServerContext> Context { get; }

    /// <exception cref="SocketException">The port is taken.</exception>
    /// <exception cref="StorageFault">The data folder is taken, or can't be written to.</exception>
    public static GameServer Start(ServerSettings settings) => new(settings);

    /// <summary>Starts the server that a game brings along, with its players beside the game's own data.</summary>
    public static GameServer Start(string contentFolder, string dataFolder, ServerSwitches? switches = null) =>
        new(new ServerSettings
        {
            ContentFolder = contentFolder,
            DataFolder = Path.Combine(dataFolder, "Server"),
            Switches = switches ?? new(),
        });

    /// <summary>Ends once what was being saved lies on disk.</summary>
    public async ValueTask DisposeAsync()
    {
        _ended.TrySetResult();
        await _running;
        _folder.Dispose();
    }

    private async Task Run(ServerSettings settings, Socket socket, IPEndPoint place)
    {
        var options = new KestrelServerOptions { AddServerHeader = false };
        options.Limits.MaxRequestBodySize = LargestRequest;
        // What has come of a request that nobody has read yet stays in memory, and the memory stays with the server.
        options.Limits.MaxRequestBufferSize = 32 * 1024;
        // The game lets go of a line after 20 seconds, and must be the first to do so.
        options.Limits.KeepAliveTimeout = TimeSpan.FromSeconds(30);
        options.Limits.RequestHeadersTimeout = TimeSpan.FromSeconds(5);
        var lines = new OpenLines(MostLines);
        options.Listen(place, listen => listen.Use(next => line => lines.Keep(line, next)));
        var transport = new SocketTransportFactory(
            Options.Create(new SocketTransportOptions { CreateBoundListenSocket = _ => socket }), NullLoggerFactory.Instance);
        using var web = new KestrelServer(Options.Create(options), transport, NullLoggerFactory.Instance);
        await web.StartAsync(new FrontDoor(settings, Context, lines), CancellationToken.None);

        await _ended.Task;
        using (var patience = new CancellationTokenSource(TimeSpan.FromSeconds(2)))
            await web.StopAsync(patience.Token);
        // A server that ends right after its start may still be opening its files.
        await Task.WhenAny(Context);
        if (Context.IsCompletedSuccessfully)
            Context.Result.Store.Dispose();
    }

    private ServerContext Open(ServerSettings settings)
    {
        var file = Path.GetFullPath(Path.Combine(settings.DataFolder, "players.sqlite3"));
        try
        {
            var world = Task.Run(() => ReadWorld(settings));
            var vault = new Vault(Path.GetDirectoryName(file)!, hasSecrets: File.Exists(file));
            var clock = new ServerClock(settings.Switches, settings.Time);
            var store = new PlayerStore(file, vault, clock, settings.Log);
            return new ServerContext(Address, settings, world, store, vault, clock);
        }
        catch (Exception error) when (StorageFault.Of(error, file) is { } fault)
        {
            settings.Log(fault.Message);
            throw fault;
        }
        catch (Exception error)
        {
            settings.Log($"The game server can't serve: {error}");
            throw;
        }
    }

    private static GameWorld ReadWorld(ServerSettings settings)
    {
        GameWorld world;
        try
        {
            world = settings.World ?? GameWorld.Load(settings.ContentFolder);
        }
        catch (IOException error)
        {
            settings.Log($"The game server has no world: {error.Message}");
            throw;
        }
        _ = Task.Run(() =>
        {
            foreach (var complaint in WorldChecker.Check(world))
                settings.Log($"World: {complaint}");
        });
        return world;
    }
}
