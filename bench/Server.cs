using System.Diagnostics;
using K7.Server;
using K7.Server.Tests;
using K7.Server.World;

namespace K7.Bench;

using Home = Api.Mypage.Mypage.Response;
using Register = Api.Player.Register;

/// <summary>
/// How many requests for the home screen the game server answers each second when 50 players ask at once over loopback. Every
/// answer waits until the player's state lies on disk.
/// </summary>
internal static class Server
{
    private const int Players = 50;
    private static readonly TimeSpan Duration = TimeSpan.FromSeconds(5);

    public static void Run() => RunAsync().GetAwaiter().GetResult();

    private static async Task RunAsync()
    {
        var folder = Directory.CreateTempSubdirectory("k7-bench-");
        try
        {
            var switches = new ServerSwitches();
            var world = SmallWorld.Make();
            var start = Stopwatch.GetTimestamp();
            await using var server = GameServer.Start(new()
            {
                ContentFolder = folder.FullName,
                DataFolder = folder.FullName,
                World = world,
                Switches = switches,
            });
            Console.WriteLine($"started in {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms");
            Client[] clients = [.. Enumerable.Range(0, Players).Select(_ => new Client(server.Address))];
            await Task.WhenAll(clients.Select(client => client.Status(
                new Register.Request.Main { player_name = "Player", heroine_name = "Heroine" })));
            Console.WriteLine($"{Players} players registered after {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms");

            await Task.WhenAll(clients.Select(client => Ask(client, switches, TimeSpan.FromSeconds(1))));
            var lists = await Task.WhenAll(clients.Select(client => Ask(client, switches, Duration)));
            double[] times = [.. lists.SelectMany(list => list).Order()];
            Console.WriteLine($"mypage/mypage: {times.Length / Duration.TotalSeconds:#,0} requests a second, "
                + $"median {times[times.Length / 2]:0.0} ms, slowest of a hundred {times[times.Length * 99 / 100]:0.0} ms");
            foreach (var client in clients)
                client.Dispose();
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    // In the same second nothing about a player changes, and then there is nothing to save. So each request comes a second later.
    private static async Task<List<double>> Ask(Client client, ServerSwitches switches, TimeSpan duration)
    {
        var times = new List<double>();
        var begin = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(begin) < duration)
        {
            switches.ClockAhead += TimeSpan.FromSeconds(1);
            var start = Stopwatch.GetTimestamp();
            await client.Do<Home.Main>();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return times;
    }
}
