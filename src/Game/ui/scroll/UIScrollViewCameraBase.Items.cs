using K7.Engine.Input;

namespace K7.Game;

// Lists with the items that the screen hung on them, which can be turned page by page.
public abstract partial class UIScrollViewCameraBase
{
    /// <summary>Told for each item in the window, whenever the list has moved.</summary>
    public Action<SceneObject>? OnInside;

    /// <summary>Told for each item beside the window, whenever the list has moved.</summary>
    public Action<SceneObject>? OnOutside;

    /// <summary>The items that are not hidden, in the order of the tree.</summary>
    protected readonly List<UIScrollViewItem> m_itemList = [];

    /// <summary>The item that was nearest to the middle of the window when the page was last looked at.</summary>
    protected UIScrollViewItem? m_currentNearItem;

    /// <summary>Whether items beside the window are switched off, for lists whose items do something in every frame.</summary>
    [Authored] private bool m_dontShowOutsideObj;

    /// <summary>An item beside the window is still on, since the player holds it.</summary>
    private bool m_hasHeldItem;

    /// <summary>The player has turned to another page.</summary>
    protected virtual void onPageChange(UIScrollViewItem nearItem) => m_pageNum_normal = nearItem.Index;

    /// <summary>
    /// The item nearest to the middle of the window, or nothing. Inactive ones count only with <paramref name="isAll"/>.
    /// </summary>
    protected virtual UIScrollViewItem? nearCameraItem(bool isAll)
    {
        if (m_itemList.Count == 0)
            return null;
        if (isOutOfItems() is { } end)
            return end;
        UIScrollViewItem? nearest = null;
        var distance = float.MaxValue;
        var middle = Along(DraggableCamera.Position);
        foreach (var item in m_itemList)
        {
            var way = Math.Abs(PlaceOf(item) - middle);
            if (way >= distance || !isAll && !item.Object.ActiveSelf)
                continue;
            (nearest, distance) = (item, way);
        }
        return nearest;
    }

    /// <summary>Collects and numbers the items that hang on the list.</summary>
    private void setItemList()
    {
        m_itemList.Clear();
        foreach (var child in LinkItem.Children)
        {
            if (!child.IsAlive)
                continue;
            var item = SetupItem(child);
            item.Init();
            if (item.Hide)
                continue;
            m_itemList.Add(item);
            item.Index = m_itemList.Count;
            item.attachIndexCallBack?.Invoke(item.Index);
        }
    }

    /// <summary>
    /// Makes an object an item of this list: the list can be dragged by its colliders, and its loops keep step with all others.
    /// </summary>
    private UIScrollViewItem SetupItem(SceneObject target)
    {
        var item = target.GetOrAddComponent<UIScrollViewItem>();
        if (!item.IsDragCameraCheck)
            foreach (var collider in target.GetComponentsInChildren<BoxCollider>(includeInactive: true))
                collider.Object.GetOrAddComponent<UIDragCamera>().draggableCamera = DraggableCamera;
        target.GetOrAddComponent<LoopAnimationItem>().Init(
            (AppSceneManager.CurrentGameObject ?? Object).GetOrAddComponent<LoopAnimationManager>());
        return item;
    }

    private Box BoundsOfItems()
    {
        var bounds = Box.Empty;
        foreach (var child in LinkItem.Children)
            if (child.IsAlive && child.GetComponent<UIScrollViewItem>() is { Hide: false } item)
                bounds.Add(item.BoundsIn(LinkItem));
        return bounds;
    }

    private void checkInCameraItems()
    {
        var window = new Box(new Vector3(Camera_L, Camera_B, 0), new Vector3(Camera_R, Camera_T, 0));
        m_hasHeldItem = false;
        // Who leaves is told first, so that what he gives back is there for those who enter.
        foreach (var item in m_itemList)
            if (item.IsAlive && !item.BoundsIn(LinkItem).OverlapsFlat(window))
                Tell(item, isInside: false);
        foreach (var item in m_itemList)
            if (item.IsAlive && item.BoundsIn(LinkItem).OverlapsFlat(window))
                Tell(item, isInside: true);
    }

    private void Tell(UIScrollViewItem item, bool isInside)
    {
        if (m_dontShowOutsideObj)
        {
            // An item that goes while it is pressed would take the drag along.
            var isHeld = !isInside && IsPressed(item);
            m_hasHeldItem |= isHeld;
            item.Object.SetActive(isInside || isHeld);
        }
        (isInside ? OnInside : OnOutside)?.Invoke(item.Object);
        if (item.IsInside == isInside)
            return;
        item.IsInside = isInside;
        (isInside ? item.insideItemCallBack : item.outsideItemCallBack)?.Invoke(item.Index);
    }
}
