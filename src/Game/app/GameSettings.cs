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
        var file = Path.GetFullPath(outside["settings"] ?? DefaultFile);
        var all = new ConfigurationBuilder()
            .AddJsonFile(source =>
            {
                source.Path = file;
                source.Optional = true;
                source.ResolveFileProvider();
                source.OnLoadException = failure =>
                {
                    Log.Warning($"the settings file is left out: {failure.Exception.Message}");
                    failure.Ignore = true;
                };
            })
            .AddConfiguration(outside)
            .Build();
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

    private static string Folder(Environment.SpecialFolder folder) =>
        Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);
}
