using K7.Game;

namespace TovarLib;

/// <summary>
/// The scenes of the framework: each is a template below "Scene/", with one root that has the scene's name. A scene is loaded,
/// at once or beside the frames, and put next to those that are there.
/// </summary>
internal static class SceneFile
{
    private const string Tag = "TovarLibScene";

    /// <summary>A load on its way. One that finds no scene is done as well.</summary>
    public sealed class Load : IWait
    {
        public bool IsDone { get; internal set; }
    }

    public static Load Begin(string name)
    {
        var load = new Load();
        AppResourceManager.LoadAsync<SceneObject>(template =>
        {
            load.IsDone = true;
            Put(template, name);
        }, PathOf(name), Tag);
        return load;
    }

    public static void LoadNow(string name) => Put(AppResourceManager.Load<SceneObject>(PathOf(name), Tag), name);

    /// <summary>Frees what no scene uses any more.</summary>
    public static void UnloadUnused() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);

    public static void TellShown(SceneObject root)
    {
        foreach (var listener in root.GetComponentsInChildren<ISceneRootListener>(includeInactive: true))
            listener.PostActiveSceneRoot();
    }

    public static void TellHiding(SceneObject root)
    {
        foreach (var listener in root.GetComponentsInChildren<ISceneRootListener>(includeInactive: true))
            listener.PreInactiveSceneRoot();
    }

    private static string PathOf(string name) => $"Scene/{name}.prefab";

    private static void Put(SceneObject? template, string name)
    {
        if (template is null)
        {
            Log.Missing("scene", name);
            return;
        }
        var root = template.Copy(World.Current.Root, active: false);
        root.Name = name;
        root.SetActive(true);
    }
}
