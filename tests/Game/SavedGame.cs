using K7.Engine.Scene;

namespace K7.Game.Tests;

/// <summary>
/// A game with folders of its own and the managers that keep things in them. <see cref="Restart"/> ends the run and begins
/// the next one on the same folders.
/// </summary>
public abstract class SavedGame : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("k7-").FullName;
    private World? _world;

    protected SavedGame()
    {
        GameScope.Begin();
        GameSettings.Current = new GameSettings
        {
            DataFolder = Path.Combine(_folder, "data"),
            CacheFolder = Path.Combine(_folder, "cache"),
            ContentFolder = _folder,
        };
        Directory.CreateDirectory(AppPath.GetPath(AppPath.Type.Local));
    }

    protected SceneObject Managers { get; private set; } = null!;

    protected static string FileOf(string name) => AppPath.GetPath(name, AppPath.Type.Private);

    protected void Restart()
    {
        _world?.Dispose();
        _world = new World();
        Managers = new SceneObject("Resource");
        Managers.AddComponent<AppErrorReportManager>();
        Managers.AddComponent<AppSaveDataManager>();
    }

    public void Dispose()
    {
        _world?.Dispose();
        Directory.Delete(_folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}
