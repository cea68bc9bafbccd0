using K7.Engine.Input;
using K7.Engine.Platform;

namespace K7.Game;

/// <summary>
/// Lets the back key, Escape here, do what the visible back or close control would do. It knows every collider of every
/// instance on the screen's layers, by tag, to tell which controls the player could tap at this moment.
/// </summary>
public sealed class AppAndroidBackManager : MonoSingleton<AppAndroidBackManager>
{
    public const string KeywordPath = "ScriptableObject/AndroidBack/KeywordCloseDialog.asset";

    private readonly Procedure m_proc = new();
    private readonly Dictionary<string, List<SceneObject>> m_colDict = [];
    private KeywordCloseDialogScriptableObject? m_asset;
    private Action? onBack;

    public IReadOnlyDictionary<string, List<SceneObject>> ColDict => m_colDict;

    public static KeywordCloseDialogScriptableObject? GetAsset => Instance?.m_asset;

    /// <summary>Loads the words that close dialogs. They must be downloaded.</summary>
    public static void LoadAsset()
    {
        if (Instance is { } manager)
            manager.m_asset = AppResourceManager.Load<KeywordCloseDialogScriptableObject>(KeywordPath, nameof(AppAndroidBackManager));
    }

    /// <summary>Learns the colliders of a new instance, hidden ones included.</summary>
    public static void OnCreateInstance(SceneObject instance, string? tag)
    {
        if (Instance is not { } manager)
            return;
        tag ??= AppTag.Dynamic;
        if (!manager.m_colDict.TryGetValue(tag, out var known))
            manager.m_colDict[tag] = known = [];
        foreach (var collider in instance.GetComponentsInChildren<BoxCollider>(includeInactive: true))
            if (!known.Contains(collider.Object))
                known.Add(collider.Object);
    }

    public static void ReleaseTags(string tag)
    {
        if (Instance is { } manager && manager.m_colDict.TryGetValue(tag, out var known))
            known.Clear();
    }

    public static void Release(SceneObject target)
    {
        if (Instance is not { } manager)
            return;
        foreach (var known in manager.m_colDict.Values)
            if (known.Remove(target))
                return;
    }

    public static void ReleaseAll() => Instance?.m_colDict.Clear();

    /// <summary>Sets what the back key does on the current screen.</summary>
    public static void SetDelegate(Action? action)
    {
        if (Instance is { } manager)
            manager.onBack = action;
    }

    public void OnChangeScene() => onBack = null;

    public void OnJumpTop()
    {
        AppTagManager.ReleaseTags(nameof(AppAndroidBackManager));
        onBack = null;
    }

    /// <summary>Whether another collider lies over this one, on a higher layer or nearer on the same.</summary>
    public static bool IsOverlapInList(BoxCollider target)
    {
        if (Instance is not { } manager)
            return false;
        foreach (var known in manager.m_colDict.Values)
            foreach (var other in known)
                if (Alive(other) && other.GetComponent<BoxCollider>() is { } collider && Covers(collider, target))
                    return true;
        return false;
    }

    /// <summary>One press of the back key.</summary>
    public void OnPressEsc() => onBack?.Invoke();

    protected override void Begin() => m_proc.Func = () =>
    {
        if (GameRun.Current.Platform.Input.KeyPressed(Key.Escape))
            OnPressEsc();
    };

    protected override void Tick() => m_proc.Update();

    private static bool Covers(BoxCollider collider, BoxCollider target)
    {
        if (collider == target || !collider.IsRunning)
            return false;
        if (!FlatBox(collider).OverlapsFlat(FlatBox(target)))
            return false;
        App.UI layer = AppUIManager.GetUI(collider.Object), below = AppUIManager.GetUI(target.Object);
        if (layer < below || layer == App.UI.MainScrollView)
            return false;
        if (layer != below)
            return true;
        return target.Center.Z > collider.Center.Z || target.Center.Z == collider.Center.Z && target.Size.Z <= collider.Size.Z;
    }

    /// <summary>The collider's box around its object's place, or around the middle of the widget that it belongs to.</summary>
    private static Box FlatBox(BoxCollider collider)
    {
        var scale = collider.Object.WorldScale;
        var center = collider.Object.WorldPosition;
        if (collider.GetComponent<Widget>() is { } widget)
            center += new Vector3(widget.Middle, 0) * scale;
        return Box.Around(center, collider.Size * scale);
    }
}
