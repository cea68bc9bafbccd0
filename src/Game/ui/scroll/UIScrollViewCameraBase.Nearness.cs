using K7.Engine.Input;

namespace K7.Game;

// Few items are seen larger: the list's camera comes nearer to them, and they stand in fewer columns.
public abstract partial class UIScrollViewCameraBase
{
    /// <summary>How much larger than usual the items may get, when all of them still fit into the window.</summary>
    [Authored] private float m_largest = 1;

    private Vector2 m_windowOnScreen;
    private float m_nearness = 1;
    private int m_usualColumns;

    /// <summary>The size of the window through which the list is seen, as the list counts.</summary>
    public Vector2 WindowSize => m_windowOnScreen / m_nearness;

    /// <summary>How much of the window stays free below the last item, as the screen counts.</summary>
    public virtual float RoomBelow =>
        !IsEmpty ? Math.Max(0, m_allBounds.Min.Y - Camera_B) * m_nearness : m_windowOnScreen.Y;

    /// <summary>Whether it shows nothing.</summary>
    public bool IsEmpty => m_allBounds.Size.Y <= 0;

    /// <summary>Whether the list knows what it shows.</summary>
    public bool IsFilled => m_isCameraBoundsSet && (!IsRecycle || m_isStarted);

    /// <summary>Below its last item a list that fits can't be dragged, so that something else may stand there.</summary>
    public void LeaveRoomBelow(bool leave) => m_topLeft.Object.Parent!.GetComponent<BoxCollider>()?.Enabled = !leave;

    private void ComeNear(int itemNum)
    {
        if (m_largest <= 1 || m_grid is null)
            return;
        m_usualColumns = m_usualColumns == 0 ? Columns : m_usualColumns;
        var columns = m_usualColumns;
        while (columns > 1 && IsRoomFor(columns - 1))
            columns--;
        // The columns stay in the middle of the window.
        LinkItem.LocalPosition += new Vector3((Columns - columns) * Cell.X / 2, 0, 0);
        (m_grid.MaxPerLine, m_nearness) = (columns, (float)m_usualColumns / columns);
        GetComponent<UIViewport>()!.fullSize = 1 / m_nearness;

        bool IsRoomFor(int fewer)
        {
            var nearness = (float)m_usualColumns / fewer;
            var lines = (itemNum + fewer - 1) / fewer;
            return nearness <= m_largest && lines * Cell.Y * nearness <= m_windowOnScreen.Y;
        }
    }
}
