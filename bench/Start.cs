using System.Diagnostics;
using K7.Engine.Platform;
using K7.Game;
using K7.Play;

namespace K7.Bench;

/// <summary>From the start of the program to its first frame on the screen, with the server inside.</summary>
internal static class Start
{
    public static void Run()
    {
        using var fresh = new FreshGame();
        using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
        using var game = new GameRun(fresh.Settings, platform);
        game.Start();
        game.Frame(0);
        Console.WriteLine($"first frame ms: {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:F0}");
    }
}
