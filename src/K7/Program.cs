using K7.Engine.Platform;
using K7.Game;
using K7.Server;
using K7.Server.Store;

// The game in its window, with its own small server running inside unless the settings name another one.
try
{
    using var end = new EndRequest();
    var settings = GameSettings.Load(args);
    using var folder = FolderLock.Take(settings.DataFolder);
    await using var server = settings.ServerUrl is null
        ? GameServer.Start(settings.ContentFolder, settings.DataFolder, new() { SkipTutorial = settings.SkipTutorial })
        : null;
    // A server on its own has a key for videos, too, and the game finds it when both run on this machine.
    var videoKey = Path.Combine(OwnFolder.Place, "video.key");
    if (settings is { VideoKey: null, ServerUrl.IsLoopback: true } && File.Exists(videoKey))
        settings = settings with { VideoKey = File.ReadAllText(videoKey) };
    GameSettings.Current = settings = settings with { ServerUrl = server?.Address ?? settings.ServerUrl };
    var window = new WindowOptions { Title = "K7", Icon = GameRun.ReadIcon(settings), FollowsDisplay = true };
    using var platform = GamePlatform.OpenWindow(window);
    end.HearLogoff();
    using var game = new GameRun(settings, platform);
    game.Start();
    game.PlayInWindow(end.Asked);
    return 0;
}
catch (Exception problem) when (problem is PlatformException or StorageFault)
{
    return LastWords.Say("K7", problem.Message);
}
catch (Exception problem) when (PlatformException.Of(problem) is { } lack)
{
    return LastWords.Say("K7", lack.Message);
}
