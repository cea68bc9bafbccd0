/*
 * Runs a game server over a temporary folder and gives tests the means to drive it. The
 * constructor starts one server on DataFolder. Start and SettingsFor serve for more, which share
 * its world, clock, switches and log. Clients reach the first server over its address, while
 * Prepare goes straight to its store. A test has to dispose the servers it started itself before
 * the fixture goes, because disposal deletes the whole folder.
 */
using System.Collections.Concurrent;
using K7.Server.Players;
using K7.Server.Store;
using K7.Server.World;

namespace K7.Server.Tests;

/// <summary>A running server with a folder of its own that ends with it.</summary>
internal sealed class ServerFixture : IAsyncDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("k7-server-");
    private readonly GameWorld _world;

    public ServerFixture(GameWorld? world = null, TimeProvider? time = null)
    {
        (_world, Time) = (world ?? SmallWorld.Make(), time ?? new NoonClock());
        // SettingsFor reads the world and the clock, so both have to be set before this call.
        Server = Start(DataFolder);
    }

    public TimeProvider Time { get; }

    public GameServer Server { get; }

    public ServerSwitches Switches { get; } = new();

    public ConcurrentQueue<string> Log { get; } = [];

    public string ContentFolder => Path.Combine(_folder.FullName, "content");

    public string DataFolder => Path.Combine(_folder.FullName, "data");

    public GameServer Start(string dataFolder) => GameServer.Start(SettingsFor(dataFolder));

    public ServerSettings SettingsFor(string dataFolder) => new()
    {
        ContentFolder = ContentFolder,
        DataFolder = dataFolder,
        World = _world,
        Time = Time,
        Switches = Switches,
        Log = Log.Enqueue,
    };

    public Client Connect() => new(Server.Address);

    /// <summary>A client whose player is registered and known to it.</summary>
    public async Task<Client> Register(string name = "Ann")
    {
        var client = Connect();
        var request = new Api.Player.Register.Request.Main { player_name = name, heroine_name = "Robin" };
        Assert.Equal(200, await client.Status(request));
        // The id comes from a second request, since only the status of the registration is looked
        // at.
        client.PlayerId = (await client.Do<Api.Info.Basic.Response.Main>()).user!.player_id;
        return client;
    }

    /// <summary>Puts a player where a test begins.</summary>
    public async Task Prepare(Client client, Action<PlayerState> change)
    {
        var store = (await Server.Context).Store;
        var player = store.LoadPlayer(client.PlayerId);
        change(player);
        // The change is made to the loaded player in memory, and only what FindChanges reports is
        // saved.
        await store.SaveAsync(new Save(null, 0, [.. store.Write(client.PlayerId, player.FindChanges())]));
    }

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        // The server has to be stopped first, as it keeps its files in this folder.
        _folder.Delete(recursive: true);
    }
}
