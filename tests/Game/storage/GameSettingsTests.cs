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
                ("/command", "/environment", "/file"), (settings.DataFolder, settings.CacheFolder, settings.ContentFolder));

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
}
