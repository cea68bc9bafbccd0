namespace K7.Game;

/// <summary>Destroys objects for those who are no components themselves.</summary>
public sealed class StoryObjectManager : Component
{
    public void destroy(SceneObject target) => target.Destroy();

    public void destroyImmediate(SceneObject target) => target.DestroyNow();
}
