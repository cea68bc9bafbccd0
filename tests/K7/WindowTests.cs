using System.Diagnostics;
using K7.Engine.Platform;
using K7.Game;
using K7.Play;
using K7.Server;
using K7.Server.Store;

namespace K7.K7.Tests;

/// <summary>The whole game as a player has it: its own server, a fresh data folder and a real window.</summary>
public sealed class WindowTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("k7-window-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public async Task A_new_player_comes_from_the_first_start_to_the_home_screen_and_back_the_next_day()
    {
        await Play(driver =>
        {
            driver.WaitForScreen(AppScreen.ScreenType.Title_Top, 120);
            driver.GoHome();
            Assert.Equal("Director", SysUser.Instance.player_name);
        });
        await Play(driver =>
        {
            driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
            Assert.False(AppUser.IsRequiredPlayerInfo);
        });
    }

    [Fact]
    public void Without_a_display_the_game_says_so_in_one_line()
    {
        if (!OperatingSystem.IsLinux())
            return;
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "K7"), [$"--DataFolder={_data}"])
        {
            RedirectStandardError = true,
        };
        start.Environment.Remove("DISPLAY");
        start.Environment.Remove("WAYLAND_DISPLAY");
        // Where Wayland's library is installed, it complains of a user who has no such folder.
        start.Environment["XDG_RUNTIME_DIR"] = _data;
        using var game = Process.Start(start)!;
        var said = game.StandardError.ReadToEnd();
        Assert.True(game.WaitForExit(20_000));
        Assert.Equal(1, game.ExitCode);
        Assert.Single(said.Trim().Split('\n'));
    }

    [Fact]
    public void A_second_game_on_one_folder_says_so_and_touches_nothing()
    {
        using var first = FolderLock.Take(_data);
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "K7"), [$"--DataFolder={_data}"])
        {
            RedirectStandardError = true,
        };
        using var game = Process.Start(start)!;
        var hasEnded = game.WaitForExit(60_000);
        game.Kill();
        Assert.Equal((true, 1), (hasEnded, game.ExitCode));
        Assert.StartsWith($"K7 is already running on {_data}", Assert.Single(game.StandardError.ReadToEnd().Trim().Split('\n')));
        Assert.Single(Directory.GetFileSystemEntries(_data));
    }

    private async Task Play(Action<Driver> play)
    {
        var settings = new GameSettings { DataFolder = _data, CacheFolder = Path.Combine(_data, "cache") };
        await using var server = GameServer.Start(settings.ContentFolder, _data);
        GameSettings.Current = settings = settings with { ServerUrl = server.Address };
        using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
        using var driver = new Driver(settings, platform);
        play(driver);
    }
}
