using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>
/// Lets the back key, Escape here, do what the visible back or close control would do: it presses the dialog that the player
/// could tap, else it does what the screen wants, else it takes the menus a step back. It knows the button bars and the
/// colliders of every instance on the screen's layers, by tag.
/// </summary>
public sealed class AppAndroidBackManager : MonoSingleton<AppAndroidBackManager>
{
    public const string KeywordPath = "ScriptableObject/AndroidBack/KeywordCloseDialog.asset";

    private const string TagName = nameof(AppAndroidBackManager);

    private readonly Procedure m_proc = new();
    private readonly Dictionary<string, HashSet<SceneObject>> m_colDict = [];
    private readonly Dictionary<string, List<SceneObject>> m_buttonDict = [];
    private KeywordCloseDialogScriptableObject? m_asset;
    private UIDialog? m_dialog;
    private Action? onBack;

    public static KeywordCloseDialogScriptableObject? GetAsset => Instance?.m_asset;

    /// <summary>The objects with colliders, by tag. Destroyed ones stay until their tag goes.</summary>
    public static IReadOnlyDictionary<string, HashSet<SceneObject>>? ColDict => Instance?.m_colDict;

    /// <summary>Whether nothing loads, moves or asks the player, so that a dialog may open.</summary>
    public static bool CanInDialog() =>
        !AppUICollider.IsOn && !AppScreenCollider.IsOn && !AppConnecting.IsOn && !DialogNetworkError.IsActive
        && !DialogResourceError.IsActive && !isDialogActive(App.UI.Front) && !isDialogActive(App.UI.Fore)
        && !isDialogActive(App.UI.Overlay) && !isDialogActive(App.UI.WebView) && !isDialogActive(App.UI.Footer);

    /// <summary>Loads the words that close dialogs. They must be downloaded.</summary>
    public static void LoadAsset()
    {
        if (Instance is { } manager)
            manager.m_asset = AppResourceManager.Load<KeywordCloseDialogScriptableObject>(KeywordPath, TagName);
    }

    /// <summary>Learns the colliders and button bars of a new instance, hidden ones included.</summary>
    public static void OnCreateInstance(SceneObject instance, string? tag)
    {
        if (Instance is not { } manager)
            return;
        tag ??= AppTag.Dynamic;
        if (!manager.m_colDict.TryGetValue(tag, out var colliders))
            manager.m_colDict[tag] = colliders = [];
        foreach (var collider in instance.GetComponentsInChildren<BoxCollider>(includeInactive: true))
            colliders.Add(collider.Object);
        foreach (var bar in instance.GetComponentsInChildren<UIDialogButton>(includeInactive: true))
        {
            if (!manager.m_buttonDict.TryGetValue(tag, out var known))
                manager.m_buttonDict[tag] = known = [];
            if (!known.Contains(bar.Object))
                known.Add(bar.Object);
        }
    }

    public static void ReleaseTags(string tag)
    {
        Instance?.m_colDict.Remove(tag);
        Instance?.m_buttonDict.Remove(tag);
    }

    public static void Release(SceneObject target)
    {
        if (Instance is not { } manager)
            return;
        foreach (var known in manager.m_colDict.Values)
            if (known.Remove(target))
                return;
        foreach (var known in manager.m_buttonDict.Values)
            if (known.Remove(target))
                return;
    }

    public static void ReleaseAll()
    {
        Instance?.m_colDict.Clear();
        Instance?.m_buttonDict.Clear();
    }

    /// <summary>Sets what the back key does on the current screen.</summary>
    public static void SetDelegate(Action? action)
    {
        if (Instance is { } manager)
            manager.onBack = action;
    }

    /// <summary>Whether another collider lies over any part of this one, or it is not seen at all.</summary>
    public static bool IsOverlapInList(BoxCollider target)
    {
        if (OnScreen(target) is not var (min, max) || target.Object.WorldAlpha <= 0
            || InputRouter.Current.TopmostAt((min + max) / 2) is null || IsCoveredAt((min + max) / 2, target))
            return true;
        // Which of two that overlap lies on top is decided as for a tap, in the middle of what they share.
        foreach (var other in Instance?.m_colDict.Values.SelectMany(known => known) ?? [])
        {
            if (other is not { IsAlive: true, ActiveInHierarchy: true }
                || other.GetComponent<BoxCollider>() is not { Enabled: true } collider || OnScreen(collider) is not { } box)
                continue;
            var (from, to) = (Vector2.Max(min, box.Min), Vector2.Min(max, box.Max));
            if (from.X < to.X && from.Y < to.Y && IsCoveredAt((from + to) / 2, target))
                return true;
        }
        return false;
    }

    /// <summary>Asks whether the player wants to end the game.</summary>
    public static void InAppKillDialog()
    {
        if (Instance is not { } manager)
            return;
        manager.m_dialog = manager.m_dialog.OrNone() ?? UIDialogManager.CreateSimple_CancelOK(
            UIDialog.Icon.Caution, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_End_Title01),
            SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_End_Text01), _ => manager.m_dialog?.Out(),
            _ => manager.m_dialog?.Out(_ => EndApp()), App.UI.Overlay, TagName);
        manager.m_dialog.In();
    }

    public static void EndApp() => GameRun.Current.Quit();

    /// <summary>What the back key did belongs to the screen that is left.</summary>
    public static void OnChangeScene() => SetDelegate(null);

    public static void OnJumpTop()
    {
        AppTagManager.ReleaseTags(TagName);
        if (Instance is { } manager)
            (manager.m_dialog, manager.m_asset, manager.onBack) = (null, null, null);
    }

    /// <summary>One press of the back key.</summary>
    public void OnPressEsc()
    {
        if (FindBar() is { } bar)
        {
            if (IsTitleStart(bar))
                InAppKillDialog();
            else
                bar.ForcePress();
        }
        else if (onBack is not null)
        {
            onBack();
        }
        else if (StaticMenu.Instance is { } menu && menu.CanBack())
        {
            menu.Back();
        }
    }

    protected override void Begin() => m_proc.Func = () =>
    {
        if (InputRouter.Current.BackPressed)
            OnPressEsc();
    };

    protected override void Tick() => m_proc.Update();

    private static bool isDialogActive(App.UI ui) => ICoversScreen.AnyOn(ui);

    /// <summary>The collider's corners on the screen; nothing when no camera shows it.</summary>
    private static (Vector2 Min, Vector2 Max)? OnScreen(BoxCollider collider)
    {
        if (Stage.Current.CameraOf(collider.Object) is not { } camera)
            return null;
        var box = collider.LocalExtent.Transform(collider.Object.WorldMatrix);
        var (a, b) = (camera.WorldToScreen(box.Min).AsVector2(), camera.WorldToScreen(box.Max).AsVector2());
        return (Vector2.Min(a, b), Vector2.Max(a, b));
    }

    /// <summary>Whether a tap there would meet something else. What hangs on a list covers nothing.</summary>
    private static bool IsCoveredAt(Vector2 point, BoxCollider target) =>
        InputRouter.Current.TopmostAt(point) is { Object: var topmost } && !topmost.IsBelow(target.Object)
        && topmost.Layer != AppUIManager.GetLayer(App.UI.MainScrollView);

    /// <summary>The bar that the player could tap.</summary>
    private UIDialogButton? FindBar()
    {
        foreach (var known in m_buttonDict.Values)
            foreach (var bar in known)
                if (bar is { IsAlive: true, ActiveInHierarchy: true } && bar.GetComponent<UIDialogButton>() is { } buttons
                    && buttons.IsPress())
                    return buttons;
        return null;
    }

    /// <summary>Whether the bar holds the title's start button: going back from there means to end the game.</summary>
    private static bool IsTitleStart(UIDialogButton bar)
    {
        // While the title comes or goes it has no texts and no start button, but an error may be told.
        if (AppScreen.GetScene(AppSceneManager.CurrentScreen) != AppSceneType.SceneType.Title
            || FixedStringManager.Instance?.IsLoaded(FixedStringAppCategory.ID.Title) != true)
            return false;
        var start = SysString.GetTitle(FixedStringAppStringTitle.ID.Ti_Start);
        return bar.GetActiveList().Exists(button => button.Text == start);
    }
}
