namespace K7.Game;

/// <summary>Base of the tabs' lists. Each is filled when it is first shown, and keeps its place.</summary>
public abstract class ItemListBase : Component
{
    [Authored] protected UIScrollViewCamera m_scrollViewCam = null!;
    [Authored] private SceneObject m_brankText = null!;
    [Authored] private AppSceneItemList.ItemListType m_screenType = AppSceneItemList.ItemListType.None;

    private List<int> ItemIdList = [];
    private bool m_inited;

    public virtual AppSceneItemList.ItemListType GetScreenType() => m_screenType;

    /// <summary>What was used on another tab may have changed the counts on this one.</summary>
    public virtual void Init()
    {
        if (m_inited)
            m_scrollViewCam.OnRefresh();
        else
            Fill();
        m_inited = true;
    }

    /// <summary>Shows the new counts after an item was used, and takes away the rows of what is used up.</summary>
    public void refresh(int itemId)
    {
        if (ItemIdList.RemoveAll(id => SysUser.GetItemObject(id) is null) == 0)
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
        setIdList(category);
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
