namespace TovarLib;

/// <summary>Stands on a scene's root and enters it with the manager, hidden. A second scene of one name goes again.</summary>
public sealed class MultiSceneRoot : Component
{
    protected override void Wake()
    {
        if (MultiSceneManager.GetInstance() is not { } manager)
            return;
        if (manager.EntryScene(Object.Name, Object))
            Object.SetActive(false);
        else
            MultiSceneManager.Destroy(Object);
    }
}
