/*
 * Switches lists by activating the one shown and deactivating the others; Init chooses the first
 * by type, and tabs come in through OnTab.
 */
namespace K7.Game;

/// <summary>Holds the four lists and shows one of them.</summary>
public sealed class ItemListWindow : CommonAnimatorObject
{
    [Authored] private ItemListBase[] m_itemListBases = [];

    private Action<ItemListBase>? screenChange;

    public IReadOnlyList<ItemListBase> Lists => m_itemListBases;

    public void Init(AppSceneItemList.ItemListType type, Action<ItemListBase> changed)
    {
        screenChange = changed;
        // If no list has this type, nothing is activated and the callback does not run.
        if (Array.Find(m_itemListBases, list => list.GetScreenType() == type) is { } first)
            OnTab(first);
    }

    public void OnTab(ItemListBase shown)
    {
        foreach (var list in m_itemListBases)
            list.Object.SetActive(list == shown);
        screenChange?.Invoke(shown);
        shown.Init();
    }
}
