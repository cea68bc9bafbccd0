using K7.Engine.Platform;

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
        }
        finally
        {
            Environment.SetEnvironmentVariable("K7_DATAFOLDER", null);
            Environment.SetEnvironmentVariable("K7_CACHEFOLDER", null);
            File.Delete(file);
        }
    }

    /// <summary>Left out, such a file would start the game in the usual folder, as if the troupe were gone.</summary>
    [Theory]
    [InlineData("{\n  \"DataFolder\": \"D:\\K7\"\n}", "line 2")]
    [InlineData("{\n  \"DataFolder\": \"D:/K7\",\n  \"SkipTutorial\": yes\n}", "line 3")]
    [InlineData("", "line 1")]
    [InlineData("{ \"DataFolder\": \"D:\\troupe\" }", "DataFolder")]
    [InlineData("{ \"DataFolder\": [\"D:/K7\"] }", "DataFolder")]
    [InlineData("[]", "")]
    [InlineData(null, "")]
    public void A_settings_file_that_cannot_be_read_ends_the_game_with_its_place(string? text, string place)
    {
        var file = Path.GetTempFileName();
        File.Delete(file);
        try
        {
            if (text is not null)
                File.WriteAllText(file, text);
            var said = Assert.Throws<PlatformException>(() => GameSettings.Load(["--settings", file])).Message;
            Assert.Contains(file, said);
            Assert.Contains(place, said);
        }
        finally
        {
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
