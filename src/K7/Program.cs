using K7.Engine.Platform;
using K7.Game;

// The game in its window, with its own small server running inside unless the settings name another one.
var settings = GameSettings.Load(args);
try
{
    using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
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
