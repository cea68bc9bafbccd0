namespace K7.Game;

/// <summary>
/// Base of the components that find their parts by name. <see cref="Reset"/> runs when the template is built, never in
/// the running game; the searches go through the tree in order and see inactive objects, too.
/// </summary>
public abstract class MonoAutoHierarchy : Component, IBindable
{
    protected readonly Procedure m_procedure = new();

    /// <summary>Binds the fields of a derived class to the parts of its template.</summary>
    public virtual void Reset()
    {
    }

    public void SetActive(bool enable) => Object.SetActive(enable);

    protected override void Tick() => m_procedure.Update();

    /// <summary>The first T on this object or below it.</summary>
    protected void setHierarchy<T>(ref T? value) where T : class => setHierarchy(Object, ref value);

    /// <summary>The first T whose object has the name, or with <paramref name="isMatch"/> off one that contains it.</summary>
    protected void setHierarchy<T>(ref T? value, string name, bool isMatch) where T : class =>
        setHierarchy(Object, ref value, name, isMatch);

    /// <summary>
    /// The same below the object at the path <paramref name="parentName"/>; nothing when there is no such object.
    /// </summary>
    protected void setHierarchy<T>(string parentName, ref T? value, string name, bool isMatch) where T : class
    {
        if (Object.Find(parentName) is { } parent)
            setHierarchy(parent, ref value, name, isMatch);
        else
            value = null;
    }

    protected static void setHierarchy<T>(SceneObject trans, ref T? value) where T : class =>
        value = trans.GetComponentInChildren<T>(includeInactive: true);

    protected static void setHierarchy<T>(SceneObject trans, ref T? value, string name, bool isMatch) where T : class =>
        value = Find<T>(trans, name, isMatch);

    /// <summary>Every T on this object and below it.</summary>
    protected void setHierarchyArray<T>(ref T[]? valueArray) where T : class => setHierarchyArray(Object, ref valueArray);

    /// <summary>The same below the first active object of that name; nothing when there is none.</summary>
    protected void setHierarchyArray<T>(string parentName, ref T[]? valueArray) where T : class
    {
        if (FindShown(Object, parentName) is { } parent)
            setHierarchyArray(parent, ref valueArray);
        else
            valueArray = null;
    }

    protected static void setHierarchyArray<T>(SceneObject trans, ref T[]? valueArray) where T : class =>
        valueArray = [.. trans.GetComponentsInChildren<T>(includeInactive: true)];

    private static T? Find<T>(SceneObject at, string name, bool isMatch) where T : class
    {
        if ((isMatch ? at.Name == name : at.Name.Contains(name, StringComparison.Ordinal)) && at.GetComponent<T>() is { } own)
            return own;
        foreach (var child in at.Children)
            if (Find<T>(child, name, isMatch) is { } found)
                return found;
        return null;
    }

    /// <summary>By the objects' own switches: while a template is built, nothing is active in the scene yet.</summary>
    private static SceneObject? FindShown(SceneObject at, string name)
    {
        if (!at.ActiveSelf)
            return null;
        if (at.Name == name)
            return at;
        foreach (var child in at.Children)
            if (FindShown(child, name) is { } found)
                return found;
        return null;
    }
}
