/*
 * Starts the story player on its own. Wake adds the singletons that are missing and begins Boot,
 * which Tick steps until it is done and the component can rest. Boot loads the strings, then wakes
 * the app object, and last the scene.
 */
using System.Collections;
using TovarLib;

namespace K7.Game;

/// <summary>
/// For authors: brings up what the story player needs and nothing else, and then wakes a player that views one episode.
/// </summary>
public sealed class SceneStoryBoot : Component
{
    [Authored] public SceneObject? m_app;
    [Authored] public SceneObject? m_scene;
    [Authored] public AppSceneManager? m_appSceneManager;
    private Routine? m_boot;

    protected override void Wake()
    {
        // Within a running game they are there already.
        Need<App>();
        Need<AppResourceManager>();
        Need<AppSaveDataManager>();
        Need<AppScreenCollider>();
        Need<AppUICollider>();
        if (FixedStringManager.Instance is null)
            Object.AddComponent<FixedStringManager>();
        m_appSceneManager?.Enabled = false;
        App.SetOrientation();
        m_boot = new Routine(Boot());
    }

    protected override void Tick()
    {
        m_boot!.Step();
        IsResting = m_boot.IsDone;
    }

    private void Need<T>() where T : MonoSingleton<T>, new()
    {
        if (MonoSingleton<T>.Instance is null)
            Object.AddComponent<T>();
    }

    private IEnumerator Boot()
    {
        AppSceneManager.CreateStaticString();
        // The category is loaded only once the static strings have arrived.
        yield return Wait.Until(() => AppSceneManager.IsStaticString);
        yield return SysString.LoadCategory([FixedStringAppCategory.ID.StoryMain]);
        // An app object that is already active is left alone, so its fade and colliders aren't
        // created twice.
        if (m_app is { ActiveSelf: false })
        {
            m_app.SetActive(true);
            AppUIManager.CreateInstance("Prefab/UI/Dialog/Fade", App.UI.System, AppTag.Static);
            AppScreenCollider.Instance?.Create(AppTag.Static);
            AppUICollider.Instance?.Create(AppTag.Static);
        }
        yield return Wait.Seconds(1);
        // With an authored path the player sets its stage as soon as it wakes, so the steps above
        // have to be over by then.
        m_scene?.SetActive(true);
    }
}
