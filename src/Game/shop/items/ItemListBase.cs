namespace K7.Game;

/// <summary>The list of one tab: the held items of its category. It is filled when it is first shown, and keeps its place.</summary>
public class ItemListBase : Component
{
    [Authored] protected UIScrollViewCamera m_scrollViewCam = null!;
    [Authored] private SceneObject m_brankText = null!;
    [Authored] private AppSceneItemList.ItemListType m_screenType = AppSceneItemList.ItemListType.None;

    private List<int> ItemIdList = [];
    private bool m_inited;

    public virtual AppSceneItemList.ItemListType GetScreenType() => m_screenType;

    public virtual void Init()
    {
        if (m_inited)
            m_scrollViewCam.OnRefresh();
        else
            setItem();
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

    protected virtual void setItem()
    {
        var held = (SysUser.Instance.u_item ?? []).Select(item => item.item_id).Order();
        ItemIdList = [.. held.Where(id => SysMaster.GetItemObject(id)?.item_category == (int)m_screenType)];
        m_brankText.SetActive(ItemIdList.Count == 0);
        m_scrollViewCam.OnStart(AppSceneItemList.PathItem, ItemIdList.Count, AppSceneItemList.TagName, (index, item) =>
        {
            var row = item.GetComponent<ItemListItem>()!;
            row.setItem(ItemIdList[index]);
            row.setButton(ItemIdList[index], refresh);
        }, null);
    }
}
