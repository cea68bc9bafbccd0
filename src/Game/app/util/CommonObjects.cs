namespace K7.Game;

/// <summary>A list of parts that a template names and a screen fetches by type and place, or by type and name.</summary>
public sealed class CommonObjects : MonoAutoHierarchy
{
    [Authored] private List<Component> m_components = [];

    public IReadOnlyList<Component> Components => m_components;

    /// <summary>The part at that place among those of exactly this type.</summary>
    public T? Get<T>(int index) where T : Component
    {
        foreach (var component in m_components)
            if (component.GetType() == typeof(T) && index-- == 0)
                return (T)component;
        return null;
    }

    public T? Get<T>(string name) where T : Component
    {
        foreach (var component in m_components)
            if (component.GetType() == typeof(T) && component.Object.Name == name)
                return (T)component;
        return null;
    }
}
