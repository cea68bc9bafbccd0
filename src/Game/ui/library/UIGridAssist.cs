namespace TovarLib;

/// <summary>
/// Lays out the grid beside it again when children have come or gone, or were shown or hidden where that changes their
/// places.
/// </summary>
public sealed class UIGridAssist : Component
{
    private readonly List<(SceneObject Child, bool IsActive)> m_childrenList = [];
    private Grid? m_grid;

    /// <summary>Takes the children as they are now.</summary>
    public void Init()
    {
        m_grid ??= GetComponent<Grid>();
        m_childrenList.Clear();
        foreach (var child in Object.Children)
            m_childrenList.Add((child, child.ActiveSelf));
    }

    protected override void Begin() => Init();

    protected override void Tick()
    {
        if (m_grid is null || !HasChanged())
            return;
        m_grid.LayOut();
        Init();
    }

    private bool HasChanged()
    {
        if (Object.Children.Count != m_childrenList.Count)
            return true;
        if (!m_grid!.HideInactive)
            return false;
        for (var i = 0; i < m_childrenList.Count; i++)
            if (Object.Children[i].ActiveSelf != m_childrenList[i].IsActive)
                return true;
        return false;
    }
}
