using K7.Engine.Platform;
using K7.Game;
using K7.Server;

// The game in its window, with its own small server running inside unless the settings name another one.
var settings = GameSettings.Load(args);
try
{
    await using var server = settings.ServerUrl is null ? GameServer.Start(settings.ContentFolder, settings.DataFolder) : null;
    GameSettings.Current = settings = settings with { ServerUrl = server?.Address ?? settings.ServerUrl };
    using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7", Icon = GameRun.ReadIcon(settings) });
    using var game = new GameRun(settings, platform);
    game.Start();
    game.PlayInWindow();
    return 0;
}
catch (PlatformException problem)
{
    Console.Error.WriteLine(problem.Message);
    return 1;
}
