using System.Diagnostics;
using K7.Engine.Platform;
using K7.Game;
using K7.Server;

namespace K7.Bench;

/// <summary>From the start of the program to its first frame on the screen, with the server inside.</summary>
internal static class Start
{
    public static void Run()
    {
        var data = Directory.CreateTempSubdirectory("k7-start-").FullName;
        var settings = GameSettings.Load([$"--DataFolder={data}", $"--CacheFolder={data}/cache"]);
        var server = GameServer.Start(settings.ContentFolder, data);
        GameSettings.Current = settings = settings with { ServerUrl = server.Address };
        using (var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" }))
        using (var game = new GameRun(settings, platform))
        {
            game.Start();
            game.Frame(0);
            Console.WriteLine($"first frame ms: {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:F0}");
        }
        server.DisposeAsync().AsTask().Wait();
        Directory.Delete(data, recursive: true);
    }
}
