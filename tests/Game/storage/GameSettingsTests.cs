namespace K7.Game.Tests;

public sealed class GameSettingsTests : SavedGame
{
    [Fact]
    public void The_command_line_comes_before_the_environment_and_both_before_the_file()
    {
        var file = Path.GetTempFileName();
        try
        {
            File.WriteAllText(file, """{ "DataFolder": "/file", "CacheFolder": "/file", "ContentFolder": "/file" }""");
            Environment.SetEnvironmentVariable("K7_DATAFOLDER", "/environment");
            Environment.SetEnvironmentVariable("K7_CACHEFOLDER", "/environment");
            var settings = GameSettings.Load(["--settings", file, "--DataFolder", "/command"]);
            Assert.Equal(
                ["command", "environment", "file"],
                ((string[])[settings.DataFolder, settings.CacheFolder, settings.ContentFolder]).Select(Path.GetFileName));

            File.WriteAllText(file, """{ "ContentFolder": """);
            Assert.Equal(new GameSettings().ContentFolder, GameSettings.Load(["--settings", file]).ContentFolder);
        }
        finally
        {
            Environment.SetEnvironmentVariable("K7_DATAFOLDER", null);
            Environment.SetEnvironmentVariable("K7_CACHEFOLDER", null);
            File.Delete(file);
        }
    }

    [Fact]
    public void A_folder_seen_from_where_the_game_was_started_holds_what_the_game_downloads()
    {
        var settings = GameSettings.Load(["--DataFolder", "ann/data", "--CacheFolder", "./ann/../bob/cache"]);
        Assert.Equal(Path.Combine(Environment.CurrentDirectory, "ann", "data"), settings.DataFolder);
        Assert.True(AppPath.IsOwn(new AppFileInfo("Asset/song.ogg").FullName));
        Assert.True(AppPath.IsOwn(new AppFileInfoCache("banner.png").FullName));
        Assert.False(AppPath.IsOwn(new AppFileInfoCache("../banner.png").FullName));
        Assert.False(AppPath.IsOwn(Path.Combine(settings.CacheFolder, "banner.png")));
    }
}
