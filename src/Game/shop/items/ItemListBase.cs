namespace K7.Game;

/// <summary>Base of the tabs' lists. Each is filled when it is first shown, and keeps its place.</summary>
public abstract class ItemListBase : Component
{
    [Authored] protected UIScrollViewCamera m_scrollViewCam = null!;
    [Authored] private SceneObject m_brankText = null!;
    [Authored] private AppSceneItemList.ItemListType m_screenType = AppSceneItemList.ItemListType.None;

    private List<int> ItemIdList = [];
    private Sys.ItemCategory m_category;
    private bool m_inited;

    public virtual AppSceneItemList.ItemListType GetScreenType() => m_screenType;

    /// <summary>What was used on another tab may have changed this one.</summary>
    public virtual void Init()
    {
        if (m_inited)
            refresh(0);
        else
            Fill();
        m_inited = true;
    }

    /// <summary>
    /// Shows the new counts after an item was used. What is used up goes, and what it has brought comes, as a higher rank may.
    /// </summary>
    public void refresh(int itemId)
    {
        var before = ItemIdList;
        setIdList(m_category);
        if (ItemIdList.SequenceEqual(before))
        {
            m_scrollViewCam.OnRefresh();
            return;
        }
        m_scrollViewCam.OnFilter(ItemIdList.Count, false);
        m_brankText.SetActive(ItemIdList.Count == 0);
    }

    protected abstract void Fill();

    /// <param name="used">Told the item of a row whose use has ended.</param>
    protected void setItem(string path, Action<int>? used, Sys.ItemCategory category)
    {
        setIdList(m_category = category);
        m_brankText.SetActive(ItemIdList.Count == 0);
        m_scrollViewCam.OnStart(path, ItemIdList.Count, AppSceneItemList.TagName, (index, item) =>
        {
            var row = item.GetComponent<ItemListItem>()!;
            row.setItem(ItemIdList[index]);
            row.setButton(ItemIdList[index], used);
        }, null);
    }

    protected void setIdList(Sys.ItemCategory category) => ItemIdList =
    [
        .. (SysUser.Instance.u_item ?? []).Select(item => item.item_id).Order()
            .Where(id => SysMaster.GetItemObject(id)?.item_category == (int)category),
    ];
}
