namespace K7.Game;

/// <summary>
/// The list that screens and dialogs use, with a scroll bar and marks for its pages where its template has them.
/// </summary>
public class UIScrollViewCamera : UIScrollViewCameraBase
{
    /// <summary>The layers on which dialogs lie. Lists in dialogs are drawn right above theirs.</summary>
    private static readonly App.UI[] DialogLayers = [App.UI.Front, App.UI.Fore, App.UI.Overlay];

    private readonly List<SceneObject> m_offSprites = [];
    [Authored] private UIScrollViewCameraBar? m_scrollBar;
    [Authored] private ScrollRadioButton? m_radioButton;
    [Authored] private bool m_isDialogItem;

    /// <summary>Told the new page, counted from 1, when the player has turned to it.</summary>
    public Action<int>? pageChangeCallBack;

    /// <summary>A row of marks, one for each page, with another one at the page that is shown.</summary>
    [Authored]
    private sealed class ScrollRadioButton
    {
        public Table? table;
        public SceneObject? onSprite;
        public SceneObject? offSprite;
    }

    /// <summary>Spares measuring what the list shows while it moves.</summary>
    public void FastScrollView() => DraggableCamera.FastScrollView = true;

    /// <summary>Tells the items in view again that they came into it.</summary>
    public void ReCallBackInDisplay()
    {
        foreach (var item in m_itemList)
            if (item.Object.ActiveInHierarchy)
                item.IsInside = false;
        checkInCamera();
    }

    /// <summary>Puts the scroll bar where the list is: 0 at its start and 1 at its end.</summary>
    public virtual void setBarValue()
    {
        if (!Alive(m_scrollBar) || m_scrollBar.IsPress)
            return;
        var hidden = m_allBounds.Size.AsVector2() - WindowSize;
        var (way, length) = IsSideScroll ? (Camera_L - m_allBounds.Min.X, hidden.X) : (m_allBounds.Max.Y - Camera_T, hidden.Y);
        m_scrollBar.BarValue = length > 0 ? way / length : 0;
    }

    protected override void Wake()
    {
        base.Wake();
        var way = IsArrow ? ArrowScrollViewScale : ScrollViewScale;
        var scale = DraggableCamera.scale;
        DraggableCamera.scale = IsSideScroll ? scale with { X = way } : scale with { Y = way };
    }

    protected override void Begin()
    {
        base.Begin();
        if (m_isDialogItem)
            StandAboveDialog();
        if (m_scrollBar is not null)
        {
            m_scrollBar.DisplayCallBack = EnabledDraggableCamera;
            m_scrollBar.HideCallBack = DisabledDraggableCamera;
            m_scrollBar.OnValueChange(OnBarMoved);
        }
        // Laid out right now, so that a page that was asked for already is there when the list is first seen.
        Reposition();
        ResetPos = true;
        refresh(0);
        if (((ChildLayout?)m_table ?? m_grid) is { } layout)
            layout.LaidOut += () => Refresh(ResetPos);
    }

    protected override void refresh(int pageNum)
    {
        base.refresh(pageNum);
        m_scrollBar.OrNone()?.Refresh(m_allBounds, WindowSize, IsSideScroll);
        setBarValue();
        SetMarks();
    }

    protected override void onSpring()
    {
        base.onSpring();
        setBarValue();
    }

    protected override void onPageChange(UIScrollViewItem nearItem)
    {
        base.onPageChange(nearItem);
        SetMarks();
        pageChangeCallBack?.Invoke(m_pageNum_normal);
    }

    private void OnBarMoved()
    {
        if (!m_scrollBar!.IsPress)
            return;
        DraggableCamera.StopCamera();
        var half = WindowSize / 2;
        var place = DraggableCamera.Position;
        if (IsSideScroll)
            place.X = float.Lerp(m_allBounds.Min.X + half.X, m_allBounds.Max.X - half.X, m_scrollBar.BarValue);
        else
            place.Y = float.Lerp(m_allBounds.Max.Y - half.Y, m_allBounds.Min.Y + half.Y, m_scrollBar.BarValue);
        DraggableCamera.Position = place;
        checkInCamera();
    }

    private void SetMarks()
    {
        if (m_radioButton is not { table: { } table, onSprite: { } on, offSprite: { } off })
            return;
        off.SetActive(false);
        on.SetParent(table.Object);
        while (m_offSprites.Count < m_itemList.Count)
            m_offSprites.Add(off.Copy(table.Object, active: true));
        var current = m_pageNum_normal - 1;
        for (var i = 0; i < m_offSprites.Count; i++)
            m_offSprites[i].SetActive(i < m_itemList.Count && i != current);
        on.SetActive(current >= 0 && current < m_itemList.Count);
        if (on.ActiveSelf)
            on.SiblingIndex = m_offSprites[current].SiblingIndex;
        table.LayOut();
    }

    private void StandAboveDialog()
    {
        var layer = m_topLeft.Object.Layer;
        if (GetComponent<Camera>() is not { } camera || Stage.Current.CameraOf(layer) is not { } below)
            return;
        foreach (var dialogs in DialogLayers)
            if (layer == AppUIManager.GetLayer(dialogs))
                camera.Depth = below.Depth + 1;
    }
}
