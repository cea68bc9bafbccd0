namespace K7.Game;

/// <summary>The levels of one act on a drum, the first at its top.</summary>
public sealed class EventTopRevivalDrumrollLvSelect : MonoAutoHierarchy
{
    public const string PathItem = "Prefab/UI/Event/DialogContW_DigestLvSelect_Item.prefab";

    private const int MaxItemInstance = 5;

    [Part("Grid")] private Drum m_wrapContent = null!;
    [Part("Scroll View")] private ScrollView m_uiScrollView = null!;
    private int m_maxLevel;
    private int m_level;

    /// <param name="onCenter">Told the level that the player turns to the middle.</param>
    public void Init(int currentLevel, int maxLevel, string tagName, Action<int> onCenter)
    {
        (m_level, m_maxLevel, m_wrapContent.Chosen) = (currentLevel, maxLevel, onCenter);
        for (var i = 0; i < MaxItemInstance; i++)
            AppUIManager.CreateInstance(PathItem, m_wrapContent.Object, tagName).Name = $"Item{i:000}";
        if (Object.ActiveInHierarchy)
            setPosition();
    }

    /// <summary>The drum turns there when it is next shown.</summary>
    public void SetCurrentLevel(int level) => m_level = level;

    public void setPosition() => m_wrapContent.Show(1, m_maxLevel, m_level);

    protected override void Shown()
    {
        if (m_maxLevel > 0)
            setPosition();
    }

    protected override void Hidden() => m_uiScrollView.Momentum = default;
}
