using System.Text.Json;
using K7.Engine.Platform;
using Microsoft.Extensions.Configuration;

namespace K7.Game;

/// <summary>
/// What the player or a packager may set from outside, read once at start. Each setting is a property here; it can be
/// given as <c>--DataFolder value</c>, as the environment variable <c>K7_DATAFOLDER</c>, or in the settings file, the first
/// of them deciding. A folder may be given as seen from where the game was started; from here on it is a full path.
/// </summary>
public sealed record GameSettings
{
    private static readonly PerGame<GameSettings> s_current = new(() => new());

    /// <summary>The settings of this run. Set them before the first manager comes alive.</summary>
    public static GameSettings Current { get => s_current.Value; set => s_current.Value = value; }

    /// <summary>The folder for what the game keeps: saves, options, downloaded files.</summary>
    public string DataFolder { get; init => field = Path.GetFullPath(value); } =
        Path.Combine(Folder(Environment.SpecialFolder.LocalApplicationData), "K7");

    /// <summary>The folder for what the game may lose at any time.</summary>
    public string CacheFolder { get; init => field = Path.GetFullPath(value); } =
        Path.Combine(Folder(Environment.SpecialFolder.LocalApplicationData), "K7", "Cache");

    /// <summary>The folder of the packed content that comes with the program. Nothing is ever written there.</summary>
    public string ContentFolder { get; init => field = Path.GetFullPath(value); } =
        Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>The game server; nothing for the small one that runs inside the game.</summary>
    public Uri? ServerUrl { get; init; }

    /// <summary>What stands in that server's <c>video.key</c>. Without it, its videos don't pay.</summary>
    public string? VideoKey { get; init; }

    /// <summary>Lets the server inside the game begin new players with the tutorial behind them.</summary>
    public bool SkipTutorial { get; init; }

    /// <summary>Where players can write to; nothing for the game server's own page.</summary>
    public Uri? SupportUrl { get; init; }

    /// <summary>The game's page on a social network; nothing for the game server's own page.</summary>
    public Uri? FacebookUrl { get; init; }

    /// <summary>The settings file, unless <c>--settings</c> or <c>K7_SETTINGS</c> names another.</summary>
    public static string DefaultFile => Path.Combine(Folder(Environment.SpecialFolder.ApplicationData), "K7", "settings.json");

    /// <summary>Reads the settings and takes them for this run.</summary>
    /// <exception cref="PlatformException">One has a value that it can't have.</exception>
    public static GameSettings Load(string[] args)
    {
        var outside = new ConfigurationBuilder().AddEnvironmentVariables("K7_").AddCommandLine(args).Build();
        var all = new ConfigurationBuilder().AddConfiguration(ReadFile(outside["settings"])).AddConfiguration(outside).Build();
        try
        {
            Current = all.Get<GameSettings>() ?? new GameSettings();
        }
        catch (InvalidOperationException error)
        {
            throw new PlatformException($"A setting can't be read. {error.Message}", error);
        }
        if (Current.ServerUrl is { } server && !(server.IsAbsoluteUri && server.Scheme is "http" or "https"))
            throw new PlatformException("ServerUrl has to begin with http:// or https://.");
        return Current;
    }

    /// <summary>A file with a mistake is never left out: in another folder the player's troupe would seem to be gone.</summary>
    private static IConfiguration ReadFile(string? named)
    {
        var file = Path.GetFullPath(named ?? DefaultFile);
        var settings = new ConfigurationBuilder();
        try
        {
            if (named is not null || File.Exists(file))
                settings.AddJsonStream(new MemoryStream(File.ReadAllBytes(file)));
            var read = settings.Build();
            // A folder's \t is a tab, and an accent that isn't written in UTF-8 comes as U+FFFD.
            var odd = read.GetChildren().FirstOrDefault(setting => setting.GetChildren().Any()
                || setting.Value?.Any(sign => char.IsControl(sign) || sign == '\uFFFD') == true);
            return odd is null ? read : throw Mistake($"{odd.Key} has to be plain text in UTF-8");
        }
        catch (JsonException error)
        {
            throw Mistake($"line {error.LineNumber + 1} has a mistake", error);
        }
        catch (Exception error) when (error is FormatException or IOException or UnauthorizedAccessException)
        {
            throw new PlatformException($"The settings in {file} can't be read. {error.Message}", error);
        }

        PlatformException Mistake(string what, Exception? error = null) =>
            new($"The settings in {file} can't be read: {what}. Folders are written with / there, also on Windows.", error);
    }

    private static string Folder(Environment.SpecialFolder folder) =>
        Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);
}
