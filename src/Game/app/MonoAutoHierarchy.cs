namespace K7.Game;

/// <summary>
/// Base of the components of screens and dialogs, which have parts: fields marked <see cref="PartAttribute"/>. What that can't
/// say about a field, a class works out in its own <see cref="Reset"/>, with the operations below. The searches go through the
/// tree in order and see inactive objects, too.
/// </summary>
public abstract class MonoAutoHierarchy : Component, IBindable
{
    protected readonly Procedure m_procedure = new();

    /// <summary>Finds the parts. It runs when the template is built; later only for who changes what hangs below.</summary>
    public virtual void Reset() => PartBinding.Bind(this);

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
        value = PartBinding.Find<T>(trans, isMatch ? name : $"*{name}*");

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
