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
            // A logoff ends the day as the window's cross does: the screen goes out, and saves.
            driver.Game.PlayInWindow(new CancellationToken(canceled: true));
            Assert.True(StaticMenu.Instance!.HasGoneOut);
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

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void At_a_logoff_the_game_leaves_by_itself_even_when_the_display_goes_first(bool displayGoesFirst)
    {
        if (!OperatingSystem.IsLinux())
            return;
        using var display = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1") { RedirectStandardOutput = true })!;
        var start = new ProcessStartInfo(
            Path.Combine(AppContext.BaseDirectory, "K7"), [$"--DataFolder={_data}", $"--CacheFolder={_data}/cache"]);
        start.Environment["DISPLAY"] = $":{display.StandardOutput.ReadLine()}";
        start.Environment["SDL_VIDEO_DRIVER"] = "x11";
        using var game = Process.Start(start)!;
        // The game itself only writes once it has its window.
        var hasBegun = SpinWait.SpinUntil(() => Directory.Exists(Path.Combine(_data, "TovarCoK7")), 60_000);
        // A bare system has no program of that name, but every shell has the command.
        using (var end = Process.Start("sh", ["-c", $"kill {(displayGoesFirst ? display : game).Id}"]))
            end.WaitForExit();
        var hasEnded = game.WaitForExit(60_000);
        game.Kill();
        display.Kill();
        Assert.Equal((true, true, 0), (hasBegun, hasEnded, game.ExitCode));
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
