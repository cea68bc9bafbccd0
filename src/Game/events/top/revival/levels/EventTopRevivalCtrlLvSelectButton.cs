namespace K7.Game;

/// <summary>The buttons of all four acts.</summary>
public sealed class EventTopRevivalCtrlLvSelectButton : MonoAutoHierarchy
{
    [Part] private EventTopRevivalCtrlLvSelectButtonGroup[] m_btnGroup = [];

    /// <param name="callback">Told the act and the level that was chosen for it.</param>
    public void Init(int defaultLevel, int[] maxLevels, Action<int, int> callback)
    {
        foreach (var (index, group) in m_btnGroup.Index())
        {
            group.SetActive(index < maxLevels.Length);
            if (index >= maxLevels.Length)
                continue;
            group.Init(index, maxLevels[index], callback);
            group.SetCurrentLevel(defaultLevel);
        }
    }

    public void SetCurrentLevel(int index, int level) => m_btnGroup[index].SetCurrentLevel(level);
}
