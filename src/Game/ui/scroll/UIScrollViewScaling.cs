namespace K7.Game;

/// <summary>
/// A list from the bottom up whose middle item is shown large, and the smaller the farther it is from the middle.
/// </summary>
public sealed class UIScrollViewScaling : UIScrollViewCameraBase
{
    private const float LeastScale = 0.8f;

    /// <summary>What the list keeps free at its ends.</summary>
    private const float Margin = 10;

    /// <summary>Told when another item became the large one.</summary>
    public Action<UIScrollViewItem>? OnScaling;

    /// <summary>How far the small ones on either side make room for the large one.</summary>
    [Authored] private float room;

    private UIScrollViewScalingItem? m_itemLarge;

    public UIScrollViewItem? Large => m_itemLarge.OrNone();

    public override float RoomBelow => Math.Max(0, IsEmpty ? WindowSize.Y : WindowSize.Y - m_allBounds.Size.Y - 2 * Margin);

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

    // With its first or last item in the middle the window would be half empty: all is shown higher or lower then. What fits into
    // the window always begins at its top, as the panel ends with it.
    protected override void LateTick()
    {
        base.LateTick();
        if (GetComponent<Camera>() is not { } camera)
            return;
        GetAllBounds(); // they change with the large item
        var above = Camera_T - m_allBounds.Max.Y - Margin;
        var below = m_allBounds.Min.Y - Camera_B - Margin;
        camera.Lift = IsEmpty ? 0 : above > 0 || RoomBelow > 0 ? above : Math.Min(0, -below);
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
