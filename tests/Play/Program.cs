using K7.Engine.Platform;
using K7.Play;

// dotnet run --project tests/Play -- "wait Start; save title.png" [settings]
// A first argument that names a file is read as the script.
if (args is not [var script, ..])
{
    Console.Error.WriteLine("Give a script: commands between semicolons, or a file of them.");
    return 2;
}
if (File.Exists(script))
    script = File.ReadAllText(script);
try
{
    using var fresh = new FreshGame(args[1..]);
    using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
    using var driver = new Driver(fresh.Settings, platform);
    Script.Run(driver, script);
    return 0;
}
catch (Exception problem) when (problem is TimeoutException or FormatException or PlatformException)
{
    Console.Error.WriteLine(problem.Message);
    return 1;
}
