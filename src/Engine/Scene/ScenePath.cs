namespace K7.Engine.Scene;

/// <summary>
/// Finds an object anywhere in the scene. A path is a name, the end of a path ("Link_SdChr01/SdChr01"), or with a leading
/// "/" a whole one; "//" stands for any objects in between ("SdChr01//head"). It walks the tree, so ask once and keep.
/// </summary>
public static class ScenePath
{
    /// <summary>The whole path, with its leading "/".</summary>
    public static string Of(SceneObject target) => "/" + target.Path;

    /// <summary>An active object if there is one, else a hidden one.</summary>
    /// <param name="near">Of several, the one below this object or the nearest of its parents is meant.</param>
    public static SceneObject? Find(string? path, SceneObject? near = null) =>
        FindActive(path, near) ?? Find(path, near, isActive: false);

    public static SceneObject? FindActive(string? path, SceneObject? near = null) => Find(path, near, isActive: true);

    private static SceneObject? Find(string? path, SceneObject? near, bool isActive)
    {
        if (string.IsNullOrEmpty(path))
            return null;
        SceneObject? searched = null;
        for (var at = near is { IsAlive: true } ? near : World.Current.Root; at is not null; at = at.Parent)
        {
            if (Search(at, searched, path, isActive) is { } found)
                return found;
            searched = at;
        }
        return null;
    }

    private static SceneObject? Search(SceneObject at, SceneObject? searched, string path, bool isActive)
    {
        if (at == searched || !at.IsAlive || isActive && !at.ActiveInHierarchy)
            return null;
        if (Matches(at, path))
            return at;
        foreach (var child in at.Children)
            if (Search(child, searched, path, isActive) is { } found)
                return found;
        return null;
    }

    private static bool Matches(SceneObject at, ReadOnlySpan<char> path)
    {
        var cut = path.LastIndexOf('/');
        if (!path[(cut + 1)..].SequenceEqual(at.Name))
            return false;
        if (cut <= 0)
            return cut < 0 || at.Parent == World.Current.Root;
        if (path[cut - 1] != '/')
            return at.Parent is { } parent && Matches(parent, path[..cut]);
        for (var above = at.Parent; above is not null; above = above.Parent)
            if (Matches(above, path[..(cut - 1)]))
                return true;
        return false;
    }
}
