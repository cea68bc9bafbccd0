using System.Text;

namespace K7.Game;

/// <summary>Small questions and changes to branches of scene objects.</summary>
public static class CommonExtensions
{
    /// <summary>The first active object of that name, the object itself first.</summary>
    public static SceneObject? FindGameObject(this SceneObject target, string name)
    {
        if (!target.IsAlive || !target.ActiveInHierarchy)
            return null;
        if (target.Name == name)
            return target;
        foreach (var child in target.Children)
            if (child.FindGameObject(name) is { } found)
                return found;
        return null;
    }

    public static SceneObject? GetParentGameObject(this SceneObject target) =>
        target.Parent == World.Current.Root ? null : target.Parent;

    /// <summary>The nearest T above the object, which itself doesn't count.</summary>
    public static T? GetComponentInParent<T>(this SceneObject target) where T : class =>
        target.Parent?.GetComponentInSelfOrParent<T>();

    public static List<SceneObject> GetGameObjectsInChildren(this SceneObject target, bool includeInactive)
    {
        var all = new List<SceneObject>();
        Visit(target, includeInactive, all.Add);
        return all;
    }

    public static void SetLayerChildren(this SceneObject target, int layer, bool includeInactive)
    {
        if (!includeInactive && !target.ActiveInHierarchy)
            return;
        target.Layer = layer;
        foreach (var child in target.Children)
            child.SetLayerChildren(layer, includeInactive);
    }

    public static void SetLayerChildren(this SceneObject target, SceneObject? like, bool includeInactive)
    {
        if (Alive(like))
            target.SetLayerChildren(like.Layer, includeInactive);
    }

    public static void SetParentActive(this SceneObject target, bool active) => target.GetParentGameObject()?.SetActive(active);

    public static bool IsNullOrWhiteSpace(this string? text) => string.IsNullOrWhiteSpace(text);

    /// <summary>The names from the object up to the root, each followed by " / ".</summary>
    public static string GetAllParentName(this SceneObject target)
    {
        var names = new StringBuilder();
        for (var at = target; at is not null; at = at.GetParentGameObject())
            names.Append(at.Name).Append(" / ");
        return names.ToString();
    }

    public static string? GetParentName(this SceneObject target) => target.GetParentGameObject()?.Name;

    /// <summary>The names from the root down to the object, joined with "/".</summary>
    public static string GetTransformPath(this SceneObject? target) => target?.Path ?? "";

    /// <summary>Calls the function for every T of the branch, in order, until it returns false.</summary>
    public static void SetComponentsInChildren<T>(this SceneObject target, bool includeInactive, Func<T, bool>? function)
        where T : class
    {
        if (function is null)
            return;
        foreach (var component in target.GetComponentsInChildren<T>(includeInactive))
            if (!function(component))
                return;
    }

    private static void Visit(SceneObject at, bool includeInactive, Action<SceneObject> visit)
    {
        if (!at.IsAlive || !includeInactive && !at.ActiveInHierarchy)
            return;
        visit(at);
        foreach (var child in at.Children)
            Visit(child, includeInactive, visit);
    }
}
