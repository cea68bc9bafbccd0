namespace TovarLib;

/// <summary>
/// Stands on a scene's root and tells the transition manager of it. The first scene of all makes the manager; those that come
/// later stay hidden until they are asked for.
/// </summary>
public sealed class RootScene : Component
{
    protected override void Wake()
    {
        var isEntryScene = SceneTransitionManager.GetInstance() is null;
        var manager = SceneTransitionManager.GetInstance()
            ?? new SceneObject(nameof(SceneTransitionManager)).AddComponent<SceneTransitionManager>();
        manager.SetRootScene(Object);
        if (!isEntryScene)
            Object.SetActive(false);
    }
}
