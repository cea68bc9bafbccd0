namespace K7.Game;

/// <summary>
/// Knows every tagged object, and which tag is the current one. Releasing a tag frees all that was created, loaded or
/// downloaded under it.
/// </summary>
public sealed class AppTagManager : MonoSingleton<AppTagManager>
{
    private readonly Stack<string> m_stackTagName = new();
    private List<AppTag> m_tags = [];
    private string? m_tagName;

    /// <summary>The current tag, which loads and creations use that name none.</summary>
    public static string? Tag => Instance?.m_tagName;

    public static IReadOnlyList<AppTag> Tags => Instance?.m_tags ?? [];

    /// <summary>
    /// Makes the tag the current one until the result is disposed. Scopes end in the reverse order of their start.
    /// </summary>
    public static TagLocal CreateLocal(string tagName) => new(tagName);

    public static AppTag? Attach(SceneObject go, string? tagName)
    {
        if (Instance is not { } manager)
            return null;
        var tag = go.GetComponent<AppTag>();
        if (tag is null || !manager.m_tags.Contains(tag))
            manager.m_tags.Add(tag ??= go.AddComponent<AppTag>());
        tag.Tag = tagName ?? AppTag.Dynamic;
        return tag;
    }

    public static bool IsExist(string tagName) => Tags.Any(tag => Alive(tag) && tag.IsEqual(tagName));

    public static bool IsExist(AppTag tag) => Tags.Contains(tag);

    /// <summary>Frees everything under the tag. The one that lives for the whole run is refused.</summary>
    public static void ReleaseTags(string tagName)
    {
        if (Instance is not { } manager || tagName == AppTag.Static)
            return;
        manager.DestroyWhere(tag => tag.IsEqual(tagName));
        AppResourceManager.ReleaseTags(tagName);
        AppAndroidBackManager.ReleaseTags(tagName);
    }

    /// <summary>Forgets one object, which reports here when it is destroyed.</summary>
    public static void Release(AppTag tag)
    {
        if (Instance is not { } manager || tag.Tag == AppTag.Static)
            return;
        manager.m_tags.Remove(tag);
        tag.Object.Destroy();
        AppAndroidBackManager.Release(tag.Object);
    }

    public static void ReleaseAll()
    {
        if (Instance is not { } manager)
            return;
        manager.DestroyWhere(tag => tag.Tag is not (AppTag.Static or AppTag.Singleton));
        AppAndroidBackManager.ReleaseAll();
    }

    private void DestroyWhere(Predicate<AppTag> isDue)
    {
        // A new list takes the old one's place first: destroyed objects report back to this manager. Those that were never
        // shown don't, and are left out here.
        var all = m_tags;
        m_tags = all.Where(tag => Alive(tag) && !isDue(tag)).ToList();
        foreach (var tag in all)
            if (isDue(tag))
                tag.Object.Destroy();
    }

    private void push(string name)
    {
        m_stackTagName.Push(name);
        m_tagName = name;
    }

    private void pop(string name)
    {
        var popped = m_stackTagName.Count > 0 ? m_stackTagName.Pop() : "";
        if (popped != name)
        {
            App.LogFatal($"AppTagManager PopTag Error:{name} :pop: {popped}");
            return;
        }
        m_tagName = m_stackTagName.TryPeek(out var below) ? below : null;
    }

    public sealed class TagLocal : IDisposable
    {
        private readonly string tagName;

        public TagLocal(string tagName)
        {
            this.tagName = tagName;
            Instance!.push(tagName);
        }

        public void Dispose() => Instance?.pop(tagName);
    }
}
