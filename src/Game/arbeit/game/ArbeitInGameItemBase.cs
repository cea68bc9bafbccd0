/*
 * Keeps one pool for each template, from which Fetch takes the first living object that is hidden,
 * or makes a new one. There is no call to give an object back: whoever hides it has returned it,
 * and must no longer hold on to it.
 */
namespace K7.Game;

/// <summary>Objects that are used again and again: what is hidden is free.</summary>
public abstract class ArbeitInGameItemBase
{
    private readonly Dictionary<SceneObject, List<SceneObject>> m_pools = [];

    public static void arrayAdd<T>(ref T?[]? array, T item) where T : class => RecordSlots.Add(ref array, item);

    public void poolObjectActive(bool isOn)
    {
        foreach (var pooled in m_pools.Values.SelectMany(pool => pool))
            pooled.SetActive(isOn);
    }

    protected SceneObject Fetch(SceneObject template, SceneObject parent, Vector3 position, string tagName)
    {
        if (!m_pools.TryGetValue(template, out var pool))
            m_pools[template] = pool = [];
        // Destroyed objects are passed over, though their entries stay in the list.
        var free = pool.Find(static pooled => pooled.IsAlive && !pooled.ActiveInHierarchy);
        if (free is null)
            pool.Add(free = AppUIManager.CreateInstance(template, parent, tagName));
        free.LocalPosition = position;
        free.SetActive(true);
        return free;
    }
}
