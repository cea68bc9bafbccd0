using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// Base of every scrolling list. What it shows stands still; a camera of its own looks at it through a window of the
/// screen, and dragging moves that camera. The items are either those that the screen hung on the list, or a few that are
/// used again and again for as many as there are: however long such a list is, it costs what its window shows.
/// All places and boxes here are counted from <see cref="LinkItem"/>.
/// </summary>
public abstract partial class UIScrollViewCameraBase : Component
{
    /// <summary>The layer of all that hangs on a list.</summary>
    public const string LayerName = "MainScrollView";

    /// <summary>How far a list with arrows goes with the finger.</summary>
    public const float ArrowScrollViewScale = 1.5f;

    public const float ScrollViewScale = 1;

    /// <summary>How strongly pages are drawn into place.</summary>
    public const float SpringPower = 15;

    /// <summary>Told once, when the size of the window is known.</summary>
    public Action? OnSetCameraBounds;

    [Authored] protected Table? m_table;
    [Authored] protected Grid? m_grid;
    [Authored] protected UIAnchor m_topLeft = null!;
    [Authored] protected UIAnchor m_bottomRight = null!;
    [Authored] private bool m_isCentering;

    /// <summary>For pages so wide that nobody drags them half way: a flick does what the arrow on its side does.</summary>
    [Authored] private bool m_isFlickTurning;

    [Authored] private Arrow? m_arrowMin;
    [Authored] private Arrow? m_arrowMax;

    /// <summary>What there is to see.</summary>
    protected Box m_allBounds = Box.Empty;

    /// <summary>The page that was shown last. A page is one item, counted from 1.</summary>
    protected int m_pageNum_normal = 1;

    private readonly Action m_onSpring;
    private UIDraggableCamera? m_draggableCamera;
    private bool m_isCameraBoundsSet;

    protected UIScrollViewCameraBase() => m_onSpring = onSpring;

    /// <summary>An arrow that turns a page.</summary>
    [Authored]
    public sealed class Arrow
    {
        public SceneObject? sprite;
        public BoxCollider? collision;

        public void Enable(bool enable)
        {
            collision!.Enabled = enable;
            sprite!.SetActive(enable);
        }
    }

    /// <summary>The object on which the items hang.</summary>
    public SceneObject LinkItem => DraggableCamera.rootForBounds!;

    public float Camera_L => DraggableCamera.Position.X - WindowSize.X / 2;

    public float Camera_R => DraggableCamera.Position.X + WindowSize.X / 2;

    public float Camera_B => DraggableCamera.Position.Y - WindowSize.Y / 2;

    public float Camera_T => DraggableCamera.Position.Y + WindowSize.Y / 2;

    /// <summary>Whether the list begins at its far end: at the right or at the bottom.</summary>
    public bool IsReverse { get; set; }

    /// <summary>Whether a refresh goes back to the start, or to the page asked for, or stays where the list is.</summary>
    public bool ResetPos { get; set; } = true;

    public bool IsSideScroll => DraggableCamera.scale.X > 0;

    public bool IsArrow =>
        m_arrowMin is { sprite: not null, collision: not null } && m_arrowMax is { sprite: not null, collision: not null };

    // Found when it is first asked for: screens fill lists that have not been shown yet.
    protected UIDraggableCamera DraggableCamera => m_draggableCamera ??= GetComponent<UIDraggableCamera>()!;

    private bool IsWindowEmpty =>
        !m_allBounds.OverlapsFlat(new Box(new Vector3(Camera_L, Camera_B, 0), new Vector3(Camera_R, Camera_T, 0)));

    public void Refresh(bool resetPos)
    {
        ResetPos = resetPos;
        if (resetPos)
            m_pageNum_normal = 1;
        refresh(0);
    }

    /// <summary>Shows a page; 0 stands for the one that was shown last.</summary>
    public void Refresh(int pageNum) => refresh(pageNum);

    /// <summary>Places the items that hang on the list, at once.</summary>
    public void Reposition()
    {
        if (IsRecycle)
            return;
        m_grid.OrNone()?.LayOut();
        m_table.OrNone()?.LayOut();
    }

    /// <summary>The same in the next frame.</summary>
    public void RepositionNow()
    {
        if (IsRecycle)
            return;
        m_grid.OrNone()?.LayOutNextFrame();
        m_table.OrNone()?.LayOutNextFrame();
    }

    public void EnabledDraggableCamera() => DraggableCamera.IsMove = true;

    public void DisabledDraggableCamera() => DraggableCamera.IsMove = false;

    /// <summary>Measures what there is to see.</summary>
    public Box GetAllBounds() => m_allBounds = IsRecycle ? BoundsOfCells() : BoundsOfItems();

    protected override void Wake()
    {
        DraggableCamera.SetupForBellam();
        DraggableCamera.OnCameraDrag += m_onSpring;
        DraggableCamera.OnSpring += m_onSpring;
        if (GetComponent<Camera>() is { } camera)
            camera.Only = LinkItem;
        if (!m_topLeft.Started)
            m_topLeft.OnStarted += SetWindow;
        if (!m_bottomRight.Started)
            m_bottomRight.OnStarted += SetWindow;
        SetWindow();
    }

    protected override void Begin()
    {
        LinkItem.SetLayerChildren(Layers.Find(LayerName), true);
        if (IsArrow)
        {
            AppClickSoundEventClick.Get(m_arrowMin!.collision!.Object).Clicked += _ => GoToPage(m_pageNum_normal - 1);
            AppClickSoundEventClick.Get(m_arrowMax!.collision!.Object).Clicked += _ => GoToPage(m_pageNum_normal + 1);
        }
        if (m_isCentering)
        {
            DraggableCamera.OnEndPress += LetGo;
            DraggableCamera.OnWheel = TurnPage;
        }
        DraggableCamera.OnCameraStop += () =>
        {
            touchCamera();
            checkInCamera();
        };
    }

    // Items fade out at an end beyond which there are more, and stay whole at the first and the last.
    protected override void LateTick()
    {
        if (IsSideScroll || GetComponent<Camera>() is not { } camera)
            return;
        camera.Fading = m_allBounds.Size.Y > 0
            ? (Share(Camera_B - m_allBounds.Min.Y), Share(m_allBounds.Max.Y - Camera_T))
            : default;

        static float Share(float hidden) => Math.Clamp(hidden / Camera.FadeWidth, 0, 1);
    }

    /// <summary>
    /// Measures the list anew and puts the camera where it belongs. Before the window is known it does nothing: then it comes by
    /// itself.
    /// </summary>
    protected virtual void refresh(int pageNum)
    {
        if (pageNum != 0)
            m_pageNum_normal = pageNum;
        if (!m_isCameraBoundsSet || IsRecycle && !m_isStarted)
            return;
        DraggableCamera.StopCamera();
        if (!IsRecycle)
            setItemList();
        DraggableCamera.SetBounds();
        if (ResetPos || pageNum != 0 && !IsRecycle)
            setCameraPosition();
        else
            touchCamera();
        if (IsArrow)
        {
            setArrow(m_pageNum_normal);
            m_currentNearItem = nearCameraItem(true);
        }
        checkInCamera();
    }

    /// <summary>The camera moved, by the player or by itself.</summary>
    protected virtual void onSpring()
    {
        checkInCamera();
        if (IsArrow)
            checkPageChange();
    }

    /// <summary>Tells the items that came into the window or left it.</summary>
    protected void checkInCamera()
    {
        if (!m_isCameraBoundsSet)
            return;
        if (IsRecycle)
            checkInCameraRecycle();
        else
            checkInCameraItems();
    }

    /// <summary>Puts the camera where the list begins, or at the item asked for.</summary>
    private void setCameraPosition()
    {
        var half = WindowSize / 2;
        var place = DraggableCamera.Position;
        if (m_isCentering)
        {
            if (m_pageNum_normal >= 1 && m_pageNum_normal <= m_itemList.Count)
                place = AtItem(m_itemList[m_pageNum_normal - 1], place);
        }
        else if (IsSideScroll)
            place.X = IsReverse ? m_allBounds.Max.X - half.X : m_allBounds.Min.X + half.X;
        else if (IsReverse)
            place.Y = m_allBounds.Min.Y + half.Y;
        else
            place.Y = Math.Min(m_allBounds.Max.Y, Math.Max(TopOfPage(), m_allBounds.Min.Y + WindowSize.Y)) - half.Y;
        DraggableCamera.Position = place;
    }

    /// <summary>Brings the camera back to what there is to see.</summary>
    private void touchCamera()
    {
        if (m_isCentering)
            centeringPosition();
        else
            // A list that became much shorter leaves nothing in the window that could be drawn back.
            DraggableCamera.ConstrainToBounds(immediate: IsWindowEmpty);
    }

    /// <summary>Runs when the corners of the window have found their places.</summary>
    private void SetWindow()
    {
        if (m_isCameraBoundsSet || !m_topLeft.Started || !m_bottomRight.Started)
            return;
        m_topLeft.OnUpdate();
        m_bottomRight.OnUpdate();
        var viewport = Object.GetOrAddComponent<UIViewport>();
        viewport.sourceCamera = Stage.Current.CameraOf(m_topLeft.Object);
        (viewport.topLeft, viewport.bottomRight) = (m_topLeft.Object, m_bottomRight.Object);
        viewport.Init();
        var window = m_topLeft.Object.Parent!.GetComponent<Widget>()?.Size ?? default;
        var (from, to) = (m_topLeft.pixelOffset, m_bottomRight.pixelOffset);
        m_windowOnScreen = window + new Vector2(to.X - from.X, from.Y - to.Y);
        m_isCameraBoundsSet = true;
        OnSetCameraBounds?.Invoke();
        if (IsRecycle)
            MakeItems();
        else
            refresh(0);
    }
}
