namespace K7.Game;

/// <summary>An object that a work scene names. It is found again by its path when the scene has been built anew.</summary>
[Authored]
public sealed class TimelineGameObject
{
    public SceneObject? gameObject;
    public string path = "";

    private SceneObject? _noted;

    public void Refresh()
    {
        if (gameObject is not { IsAlive: true })
            gameObject = ScenePath.Find(path);
        else if (gameObject != _noted)
            (_noted, path) = (gameObject, ScenePath.Of(gameObject));
    }
}
