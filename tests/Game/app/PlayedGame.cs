using K7.Engine.Audio;
using K7.Engine.Platform;
using K7.Engine.Scene;

namespace K7.Game.Tests.app;

/// <summary>
/// A run without a window and a sound device, with the managers of sound, and sheets whose cues are silent but last.
/// </summary>
public abstract class PlayedGame : IDisposable
{
    /// <summary>A frame that is a whole number of the mixer's.</summary>
    protected const double FrameSeconds = 1 / 64.0;

    private readonly string _folder = Directory.CreateTempSubdirectory("k7-played-").FullName;

    protected PlayedGame()
    {
        GameScope.Begin();
        GameSettings.Current = new GameSettings { DataFolder = _folder, CacheFolder = _folder, ContentFolder = _folder };
        Directory.CreateDirectory(AppPath.GetPath(AppPath.Type.Private));
        Platform = GamePlatform.Headless();
        Run = new GameRun(GameSettings.Current, Platform);
        Managers = new SceneObject("Managers");
        Managers.AddComponent<AppErrorReportManager>();
        Managers.AddComponent<AppSaveDataManager>();
        Managers.AddComponent<AppCueSheetManager>();
        Managers.AddComponent<AppAnimationSoundManager>();
        Managers.AddComponent<AppBgmManager>();
    }

    protected GamePlatform Platform { get; }

    protected GameRun Run { get; }

    protected SceneObject Managers { get; }

    /// <summary>
    /// Puts a sheet on the device. Its cues last two seconds each; those without "_" in their names go round and round.
    /// </summary>
    protected static string AddSheet(string path, params string[] cues)
    {
        const int frames = 2 * Mixer.Rate;
        var file = $"{AppAssetManager.PathResource}sound/{path.ToLowerInvariant()}";
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        SoundBank.Write(file + ".acb", null, new byte[SoundBank.StampSize], [new WaveData(new byte[8], frames, false)],
            [.. cues.Select(cue => new Cue(cue, 0, 0, frames, 0, frames, !cue.Contains('_')))]);
        return path[(path.IndexOf('/') + 1)..];
    }

    protected void Step(int frames = 1)
    {
        for (; frames > 0; frames--)
            Run.Frame(FrameSeconds);
    }

    protected void Wait(double seconds) => Step((int)Math.Round(seconds / FrameSeconds));

    public void Dispose()
    {
        Run.Dispose();
        Platform.Dispose();
        Directory.Delete(_folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}
