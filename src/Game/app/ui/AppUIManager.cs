using K7.Engine.Text;

namespace K7.Game;

/// <summary>
/// Puts instances of templates on the layers of the screen. Each instance belongs to a tag, goes with it, and is known to
/// the back key.
/// </summary>
public sealed partial class AppUIManager : MonoSingleton<AppUIManager>
{
    private static readonly PerGame<SceneObject?> s_freemium = new();
    private static readonly PerGame<SceneObject?> s_fatal = new();

    public const string PrefabExtension = ".prefab";

    private static readonly App.UI[] Uis = Enum.GetValues<App.UI>();

    private Font? m_font;

    /// <summary>The boot's splash, until the first screen takes over.</summary>
    public static SceneObject? Freemium { get => s_freemium.Value; set => s_freemium.Value = value; }

    /// <summary>The panel on which the game ends when it cannot go on.</summary>
    public static SceneObject? Fatal { get => s_fatal.Value; set => s_fatal.Value = value; }

    public static Font? Font => Instance?.m_font;

    /// <summary>The engine's name of a layer: that of the value, but for the one that no name may begin like.</summary>
    public static string GetLayerName(App.UI ui) => ui == App.UI.D3D ? "3D" : ui.ToString();

    public static int GetLayer(App.UI ui)
    {
        if (Array.IndexOf(Uis, ui) >= 0)
            return Layers.Find(GetLayerName(ui));
        App.AssertFatal($"AppUIManager GetLayer:{(int)ui}");
        return 0;
    }

    public static App.UI GetUI(int layerID)
    {
        foreach (var ui in Uis)
            if (GetLayer(ui) == layerID)
                return ui;
        App.AssertFatal($"AppUIManager GetUI:{layerID}");
        return App.UI.Back;
    }

    public static App.UI GetUI(SceneObject target) => GetUI(target.Layer);

    public static App.UI GetUpperLayer(App.UI layer)
    {
        if (layer >= App.UI.Back && layer < App.UI.OverlayScrollView)
            return layer + 1;
        App.AssertFatal($"AppUIManager GetNextLayer:{(int)layer}");
        return App.UI.Back;
    }

    public static Panel? GetPanel(App.UI ui) => AppPanelManager.GetPanel(ui);

    public static Panel? GetPanel(SceneObject target) => GetPanel(GetUI(target));

    public static Camera? GetCamera(App.UI ui) => AppCameraManager.GetCamera(ui);

    public static Camera? GetCamera(SceneObject target) => GetCamera(GetUI(target));

    /// <summary>An empty object under the layer's panel.</summary>
    public static SceneObject CreateInstance(App.UI ui, string? tag = null) => CreateInstance((SceneObject?)null, Root(ui), tag);

    public static SceneObject CreateInstance(SceneObject? template, SceneObject parent, string? tag = null) =>
        createInstance(template, parent, parent, tag);

    public static SceneObject CreateInstance(string path, SceneObject parent, string? tag = null) =>
        createInstance(Load(path, tag), parent, parent, tag);

    public static SceneObject CreateInstance(string path, App.UI ui, string? tag = null) =>
        CreateInstance(path, Root(ui), tag);

    /// <summary>On the layer that the template itself was made for.</summary>
    public static SceneObject CreateInstancePanel(string path, string? tag = null) => OnItsLayer(Load(path, tag), tag);

    public static AppResourceManager.Request CreateInstancePanelAsync(Action<SceneObject> callback, string path, string tag) =>
        AppResourceManager.LoadAsync<SceneObject>(template => callback(OnItsLayer(template, tag)), WithExtension(path), tag);

    public static AppResourceManager.Request CreateInstancePanelRequest(Action<SceneObject> callback, string path, string tag) =>
        AppResourceManager.LoadRequest<SceneObject>(template => callback(OnItsLayer(template, tag)), WithExtension(path), tag);

    /// <summary>The same after a load that takes its time; the finished instance goes to the callback.</summary>
    public static AppResourceManager.Request CreateInstanceAsync(
        Action<SceneObject> callback, string path, SceneObject parent, string tag) =>
        AppResourceManager.LoadAsync<SceneObject>(
            template => callback(createInstance(template, parent, parent, tag)), WithExtension(path), tag);

    public static AppResourceManager.Request CreateInstanceAsync(
        Action<SceneObject> callback, string path, App.UI ui, string tag) =>
        CreateInstanceAsync(callback, path, Root(ui), tag);

    /// <summary>The same after a load that waits for its turn.</summary>
    public static AppResourceManager.Request CreateInstanceRequest(
        Action<SceneObject> callback, string path, SceneObject parent, string tag) =>
        AppResourceManager.LoadRequest<SceneObject>(
            template => callback(createInstance(template, parent, parent, tag)), WithExtension(path), tag);

    public static AppResourceManager.Request CreateInstanceRequest(
        Action<SceneObject> callback, string path, App.UI ui, string tag) =>
        CreateInstanceRequest(callback, path, Root(ui), tag);

    /// <summary>The step that all of the above end in. A template that could not be loaded gives an empty object.</summary>
    public static SceneObject createInstance(SceneObject? template, SceneObject parent, SceneObject layer, string? tag)
    {
        tag ??= AppTagManager.Tag;
        var instance = createInstance(template, parent, layer);
        AppTagManager.Attach(instance, tag);
        AppAndroidBackManager.OnCreateInstance(instance, tag);
        return instance;
    }

    public static SceneObject createInstance(SceneObject? template, SceneObject parent, string? tag) =>
        createInstance(template, parent, parent, tag);

    /// <summary>An instance that belongs to no tag, and that the back key doesn't know.</summary>
    public static SceneObject createInstance(SceneObject? template, SceneObject parent, SceneObject layer)
    {
        var instance = template?.Copy(parent, active: false) ?? new SceneObject("", parent);
        instance.SetLayerChildren(layer.Layer, true);
        if (template is { ActiveSelf: true })
            instance.SetActive(true);
        return instance;
    }

    protected override void onAwake()
    {
        m_font = AppResourceManager.Load<SceneObject>("UI/font/Font01.prefab", AppTag.Static)?.GetComponent<UIFont>()?.Font;
        // The font of an earlier run is gone.
        Label.DefaultFont = m_font;
        Engine.Text.Ink.All = AppInks.All;
    }

    private static SceneObject? Load(string path, string? tag) =>
        AppResourceManager.Load<SceneObject>(WithExtension(path), tag ?? AppTagManager.Tag);

    private static string WithExtension(string path) =>
        path.Contains(PrefabExtension, StringComparison.Ordinal) ? path : path + PrefabExtension;

    private static SceneObject OnItsLayer(SceneObject? template, string? tag) => CreateInstance(template, RootFor(template), tag);

    private static SceneObject RootFor(SceneObject? template) => Root(template is null ? App.UI.Main : GetUI(template));

    private static SceneObject Root(App.UI ui) => GetPanel(ui)!.Object;
}
