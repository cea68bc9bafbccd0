namespace TovarLib;

/// <summary>
/// Base of the components that know several looks, such as usual and greyed out, and give what is beside them the chosen
/// one. An index without a look changes nothing. Costs nothing but at a change.
/// </summary>
public abstract class ColorContainer : Component
{
    [Authored] private int m_applyColorIndex;

    /// <summary>The place of the look that is shown.</summary>
    public int ApplyColorIndex
    {
        get => m_applyColorIndex;
        set
        {
            if (m_applyColorIndex == value)
                return;
            m_applyColorIndex = value;
            ApplyColor();
        }
    }

    /// <summary>Shows the chosen look, also when others have changed the colours meanwhile.</summary>
    public abstract void ApplyColor();

    protected override void Wake() => ApplyColor();

    /// <summary>Does something to the T of every object here and below, children before their parent.</summary>
    protected static void ForAll<T, TLook>(SceneObject at, TLook look, Action<T, TLook> apply) where T : Component
    {
        foreach (var child in at.Children)
            ForAll(child, look, apply);
        if (at.GetComponent<T>() is { } found)
            apply(found, look);
    }
}
