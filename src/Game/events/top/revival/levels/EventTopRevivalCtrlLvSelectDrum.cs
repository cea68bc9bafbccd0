namespace K7.Game;

/// <summary>The drums of all four acts.</summary>
public sealed class EventTopRevivalCtrlLvSelectDrum : MonoAutoHierarchy
{
    [Part] private EventTopRevivalDrumrollLvSelect[] m_Drum = [];

    /// <param name="callback">Told the act and the level that was chosen for it.</param>
    public void Init(int defaultSelectedLevel, int[] maxLevels, Action<int, int> callback)
    {
        foreach (var (index, drum) in m_Drum.Index())
        {
            drum.SetActive(index < maxLevels.Length);
            if (index < maxLevels.Length)
                drum.Init(defaultSelectedLevel, maxLevels[index], AppSceneEventTop.kTagName, level => callback(index, level));
        }
    }

    public void SetCurrentLevel(int index, int level) => m_Drum[index].SetCurrentLevel(level);
}
