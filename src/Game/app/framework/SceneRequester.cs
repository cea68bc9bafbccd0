namespace TovarLib;

/// <summary>Asks for a scene that its own scene needs, once each time that its own scene is shown.</summary>
public sealed class SceneRequester : Component, ISceneRootListener
{
    [Authored] public string SceneName = "";

    /// <summary>Whether the scene is to be shown.</summary>
    [Authored] public bool IsActive;

    public bool IsCommonRequested { get; private set; }

    public void SetActiveState(bool isActive)
    {
        if (MultiSceneManager.GetInstance() is not { } manager || !manager.isExistScene(SceneName))
            return;
        IsActive = isActive;
        manager.Request(SceneName, isActive ? MultiSceneManager.RequestOp.Active : MultiSceneManager.RequestOp.Inactive);
    }

    public void PostActiveSceneRoot() => IsCommonRequested = false;

    protected override void Tick()
    {
        if (IsCommonRequested || MultiSceneManager.GetInstance() is not { } manager)
            return;
        IsCommonRequested = true;
        if ((manager.isExistScene(SceneName) || manager.Request(SceneName, MultiSceneManager.RequestOp.LoadAddSync)) && IsActive)
            manager.Request(SceneName, MultiSceneManager.RequestOp.Active);
    }
}
