using System.Collections;
using TovarLib;

namespace K7.Game;

/// <summary>
/// The first object of a run. It makes the managers that live for the whole run, shows the splash while texts load, hands
/// over to the app instance and goes. When the texts or the saved data cannot be used, one panel says why and the start ends
/// there.
/// </summary>
public sealed class AppBoot : Component
{
    private const double MinimumSplash = 3;

    [Authored] private SceneObject m_ui = null!;
    [Authored] private SceneObject m_freemium = null!;
    [Authored] private SceneObject m_storageError = null!;
    [Authored] private SceneObject m_stringCopyError = null!;
    [Authored] private SceneObject m_accessError = null!;
    [Authored] private SceneObject m_saveError = null!;
    [Authored] private SceneObject m_fatal = null!;

    private readonly Procedure m_proc = new();
    private double m_timer;
    private IEnumerator? m_enumerator;
    private SceneObject m_resource = null!;

    protected override void Wake()
    {
        // Each manager finds the ones before it awake, so the order matters.
        m_resource = new SceneObject("Resource");
        m_resource.AddComponent<App>();
        m_resource.AddComponent<AppView>();
        m_resource.AddComponent<AppResourceManager>();
        m_resource.AddComponent<AppSaveDataManager>();
        if (AppSaveDataManager.DamagedFolder is { } folder)
        {
            // Going on would make a new player in silence. Whoever has a copy of the old one gets the chance to put it back.
            m_freemium.SetActive(false);
            m_saveError.SetActive(true);
            m_saveError.FindDeep("Folder")!.GetComponent<Label>()!.Text = folder;
            return;
        }
        m_resource.AddComponent<ApiCommManager>();
        m_resource.AddComponent<FixedStringManager>();
        App.SetOrientation();
        AppPath.CreateDirectory("", AppPath.Type.Private);
        AppPath.CreateDirectory("", AppPath.Type.Cache);
        m_proc.Func = init;
    }

    protected override void Tick() => m_proc.Update();

    private void init()
    {
        if (FixedStringManager.IsStringVersion)
        {
            m_timer = World.Current.Time.UnscaledTime;
            m_enumerator = initialize();
            m_proc.Func = update;
            return;
        }
        foreach (var panel in (SceneObject[])[m_freemium, m_storageError, m_stringCopyError, m_accessError])
            panel.SetActive(false);
        (FixedStringManager.StringVersionState switch
        {
            FixedStringManager.IsStringVersionState.StorageError => m_storageError,
            FixedStringManager.IsStringVersionState.StringCopyError => m_stringCopyError,
            _ => m_accessError,
        }).SetActive(true);
        m_proc.Func = null;
    }

    private void update()
    {
        if (m_enumerator!.MoveNext())
            return;
        m_enumerator = null;
        m_proc.Func = null;
        Object.Destroy();
    }

    /// <summary>One step a frame, so that the splash keeps moving.</summary>
    private IEnumerator initialize()
    {
        var template = AppResourceManager.Load<SceneObject>("UI/App/App.prefab", AppTag.Static);
        if (template is null)
        {
            App.LogFatal("The app template is missing.");
            yield break;
        }
        var app = template.Copy(World.Current.Root, active: false);
        AppSceneManager.CreateStaticString();
        yield return null;

        while (!AppSceneManager.IsStaticString)
            yield return null;
        while (World.Current.Time.UnscaledTime - m_timer < MinimumSplash)
            yield return null;

        app.SetActive(true);
        m_resource.SetParent(AppTagManager.Instance!.Object);
        AppUIManager.Freemium = m_ui;
        AppUIManager.Fatal = m_fatal;
        m_ui.SetParent(AppPanelManager.GetPanel(App.UI.Main)!.Object);
        m_fatal.SetParent(AppPanelManager.GetPanel(App.UI.Back)!.Object);
    }
}
