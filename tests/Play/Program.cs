using K7.Engine.Platform;
using K7.Game;
using K7.Play;
using K7.Server;

// dotnet run --project tests/Play -- "wait Start; save title.png" [settings]
// A first argument that names a file is read as the script.
if (args is not [var script, ..])
{
    Console.Error.WriteLine("Give a script: commands between semicolons, or a file of them.");
    return 2;
}
if (File.Exists(script))
    script = File.ReadAllText(script);
var data = Directory.CreateTempSubdirectory("k7-play-").FullName;
try
{
    var settings = GameSettings.Load([$"--DataFolder={data}", $"--CacheFolder={data}/cache", .. args[1..]]);
    await using var server = settings.ServerUrl is null ? GameServer.Start(settings.ContentFolder, data) : null;
    GameSettings.Current = settings = settings with { ServerUrl = server?.Address ?? settings.ServerUrl };
    using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
    using var driver = new Driver(settings, platform);
    Script.Run(driver, script);
    return 0;
}
catch (Exception problem) when (problem is TimeoutException or FormatException or PlatformException)
{
    Console.Error.WriteLine(problem.Message);
    return 1;
}
finally
{
    Directory.Delete(data, recursive: true);
}
