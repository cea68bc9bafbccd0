using System.Globalization;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using K7.Server;
using K7.Server.Store;

// The game server as a program of its own. Everything after --operation tries clients out; see ServerSwitches.
const string Usage = """
    --content FOLDER    packed content; "content" beside the program if not given
    --data FOLDER       players and keys; a folder of the user's if not given
    --port NUMBER       8077 if not given
    --address URL       where others reach the server, if a tunnel or proxy on this machine lets them in
    --operation PATH    the one operation that the next three concern, such as api/scout/play
    --status NUMBER     answer this in place of serving, such as 530
    --message TEXT      the text for status 530
    --delay SECONDS     keep answers back
    --ahead HOURS       move the server's clock forward
    --skip-tutorial 1   begin new players with the tutorial behind them
    --refund 1          announce the end of the service
    --dice NUMBER       fix the dice with this seed
    """;

var options = new Dictionary<string, string>();
for (var i = 0; i < args.Length; i += 2)
{
    if (i + 1 < args.Length && args[i].StartsWith("--") && Usage.Contains(args[i] + " ") && Fits(args[i], args[i + 1])
        && options.TryAdd(args[i][2..], args[i + 1]))
        continue;
    Console.Error.WriteLine(Usage);
    return 2;
}
var switches = new ServerSwitches
{
    Operation = options.GetValueOrDefault("operation"),
    Status = options.ContainsKey("status") ? (enStatusCode)Number("status", 0) : null,
    Message = options.GetValueOrDefault("message"),
    Delay = TimeSpan.FromSeconds(Number("delay", 0)),
    SkipTutorial = Number("skip-tutorial", 0) == 1,
    IsRefund = Number("refund", 0) == 1,
    ClockAhead = TimeSpan.FromHours(Number("ahead", 0)),
    DiceSeed = options.ContainsKey("dice") ? Number("dice", 0) : null,
};
await using var server = await Start(new ServerSettings
{
    ContentFolder = options.GetValueOrDefault("content") ?? Path.Combine(AppContext.BaseDirectory, "content"),
    DataFolder = options.GetValueOrDefault("data") ?? OwnFolder.Place,
    Port = Number("port", 8077),
    PublicAddress = options.GetValueOrDefault("address") is { } address ? new Uri(address.TrimEnd('/') + "/") : null,
    IsShared = true,
    Switches = switches,
});
if (server is null) return 1;
Console.WriteLine($"The game server listens at {server.Address}. Ctrl+C ends it.");

var end = new TaskCompletionSource();
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
await end.Task;
return 0;

// Null when it can't serve, and has said why.
static async Task<GameServer?> Start(ServerSettings settings)
{
    GameServer server;
    try
    {
        if (settings.DataFolder == OwnFolder.Place)
            OwnFolder.TakeOver();
        server = GameServer.Start(settings);
    }
    catch (Exception problem) when (problem is StorageFault or SocketException)
    {
        settings.Log(problem is StorageFault ? problem.Message : $"Port {settings.Port} can't be used: {problem.Message}");
        return null;
    }
    await Task.WhenAny(server.Opened);
    if (server.Opened.IsCompletedSuccessfully)
    {
        var world = server.Context.Result.Loading;
        await Task.WhenAny(world);
        if (world.IsCompletedSuccessfully)
            return server;
        settings.Log("The content is made when the game is first played. Give its folder with --content.");
    }
    await server.DisposeAsync();
    return null;
}

static bool Fits(string option, string value) => option switch
{
    "--content" or "--data" or "--operation" or "--message" => true,
    "--address" => Uri.IsWellFormedUriString(value, UriKind.Absolute),
    _ => int.TryParse(value, CultureInfo.InvariantCulture, out _),
};

void End(PosixSignalContext signal)
{
    signal.Cancel = true;
    end.TrySetResult();
}

int Number(string name, int without) =>
    options.TryGetValue(name, out var text) ? int.Parse(text, CultureInfo.InvariantCulture) : without;
