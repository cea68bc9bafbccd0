namespace K7.Game;

/// <summary>
/// A list from the bottom up whose middle item is shown large, and the smaller the farther it is from the middle.
/// </summary>
public sealed class UIScrollViewScaling : UIScrollViewCameraBase
{
    private const float LeastScale = 0.8f;

    /// <summary>Told when another item became the large one.</summary>
    public Action<UIScrollViewItem>? OnScaling;

    /// <summary>How far the small ones on either side make room for the large one.</summary>
    [Authored] private float room;

    private UIScrollViewScalingItem? m_itemLarge;

    public UIScrollViewItem? Large => m_itemLarge.OrNone();

    /// <summary>None: its last item, too, comes to the middle of the window.</summary>
    public override float RoomBelow => 0;

    /// <summary>Draws an item into the middle, where it becomes the large one.</summary>
    public void BringToMiddle(UIScrollViewItem item)
    {
        if (DraggableCamera.IsMove)
            SpringTo(item);
    }

    protected override void Wake()
    {
        base.Wake();
        IsReverse = true;
    }

    protected override void Begin()
    {
        base.Begin();
        refresh(m_pageNum_normal);
    }

    protected override void Shown()
    {
        base.Shown();
        if (Alive(m_itemLarge))
            OnScaling?.Invoke(m_itemLarge);
    }

    protected override void refresh(int pageNum)
    {
        // The large item takes more room than it did before, so that the second look finds another list than the first.
        for (var look = 0; look < 2; look++)
        {
            base.refresh(pageNum);
            m_itemLarge = null;
            Enlarge();
        }
        DraggableCamera.IsMove = m_itemList.Count > 1;
    }

    protected override void onSpring()
    {
        base.onSpring();
        Enlarge();
    }

    protected override UIScrollViewItem? nearCameraItem(bool isAll)
    {
        if (m_itemList.Count > 0 && DraggableCamera.Position.Y < m_allBounds.Min.Y)
            return m_itemList[0];
        if (m_itemList.Count > 0 && DraggableCamera.Position.Y > m_allBounds.Max.Y)
            return m_itemList[^1];
        return base.nearCameraItem(isAll) ?? m_itemLarge;
    }

    private void Enlarge()
    {
        if (m_itemList.Count == 0 || nearCameraItem(true) is not UIScrollViewScalingItem near)
            return;
        var before = m_itemLarge;
        if (near != before)
        {
            if (before is null)
                Reposition();
            before.OrNone()?.ChangeSmall();
            near.ChangeLarge();
            m_itemLarge = near;
            MakeRoom(near);
        }
        if (WindowSize.Y > 0.01f)
        {
            var distance = Math.Abs(near.Object.LocalPosition.Y - DraggableCamera.Position.Y) / WindowSize.Y;
            near.SetScale(float.Lerp(LeastScale, 1, Math.Clamp(1 - distance, 0, 1)));
        }
        if (near != before)
            OnScaling?.Invoke(near);
    }

    private void MakeRoom(UIScrollViewScalingItem large)
    {
        var middle = large.Object.LocalPosition.Y;
        foreach (var item in m_itemList)
            (item as UIScrollViewScalingItem)?.ShiftSmall(Math.Sign(item.Object.LocalPosition.Y - middle) * room);
    }
}
