using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Puts its object at a side or corner of the screen, or of a widget or panel. The screen of the game never changes its
/// size, so once is mostly enough.
/// </summary>
public sealed class UIAnchor : Component
{
    private const string RenderTexName = "RenderTex";

    /// <summary>The camera whose picture has the side; the one that shows the object unless another is set.</summary>
    [Authored] public Camera? uiCamera;

    /// <summary>What has the side, in place of the screen.</summary>
    [Authored] public SceneObject? container;

    [Authored] public Side side = Side.Center;

    /// <summary>Whether the object is placed once, or in every frame.</summary>
    [Authored] public bool runOnlyOnce = true;

    /// <summary>Added to the place, as a share of the whole width and height.</summary>
    [Authored] public Vector2 relativeOffset;

    [Authored] public Vector2 pixelOffset;

    /// <summary>Whether the screen's sides are where nothing covers it, as <see cref="m_anchorType"/> says.</summary>
    [Authored] public bool safeAreaFlag = true;

    [Authored] public Type m_anchorType = Type.Normal;

    /// <summary>Told once, after the object was placed for the first time.</summary>
    public Action? OnStarted;

    private Animator? mAnim;

    public enum Side
    {
        BottomLeft,
        Left,
        TopLeft,
        Top,
        TopRight,
        Right,
        BottomRight,
        Bottom,
        Center,
    }

    /// <summary>What counts as the screen.</summary>
    public enum Type
    {
        /// <summary>The safe area, and no more of it than the design is wide.</summary>
        Quellin,

        /// <summary>The safe area.</summary>
        Normal,

        /// <summary>All of the camera's picture.</summary>
        SafeArea,
    }

    public bool Started { get; private set; }

    /// <summary>Places the object within the call, unless a motion has it.</summary>
    public void OnUpdate()
    {
        mAnim ??= GetComponent<Animator>();
        if (mAnim is { IsRunning: true, Weight: > 0 } && (mAnim.Loops || mAnim.NormalizedTime < 1))
            return;
        if (Alive(container))
            Object.WorldPosition = PlaceIn(container) with { Z = Object.WorldPosition.Z };
        else if (Alive(uiCamera))
            PlaceOnScreen(uiCamera);
        else
            return;
        if (runOnlyOnce)
            Enabled = false;
    }

    protected override void Begin()
    {
        uiCamera ??= Stage.Current.CameraOf(Object);
        // What is drawn into a picture has no edges of the device near it.
        if (Object.Parent is { } parent && parent.Name.Contains(RenderTexName, StringComparison.Ordinal))
            safeAreaFlag = false;
        OnUpdate();
        Started = true;
        OnStarted?.Invoke();
    }

    protected override void Tick() => OnUpdate();

    private void PlaceOnScreen(Camera camera)
    {
        var rect = camera.ScreenRect;
        if (safeAreaFlag)
            rect = changeAnchor(rect);
        var point = PointOf(new Vector2(rect.X, rect.Y), new Vector2(rect.Width, rect.Height));
        var depth = camera.WorldToScreen(Object.WorldPosition).Z;
        if (camera.IsPerspective)
        {
            Object.WorldPosition = camera.ScreenToWorld(new Vector3(point, depth));
            return;
        }
        Object.WorldPosition = camera.ScreenToWorld(new Vector3(Whole(point), depth));
        Object.LocalPosition = new Vector3(Whole(Object.LocalPosition.AsVector2()), Object.LocalPosition.Z);
    }

    /// <summary>The place in the world that the object takes at a widget, a panel, or whatever widgets there are.</summary>
    private Vector3 PlaceIn(SceneObject container)
    {
        Box box;
        if (container.GetComponent<Widget>() is { } widget)
            box = widget.LocalExtent;
        else if (container.GetComponent<Panel>() is { } panel)
            box = Box.Around(
                new Vector3(panel.ClipCenter, 0),
                new Vector3(
                    panel.Clips ? panel.ClipSize : new Vector2(Stage.Current.Screen.Width, Stage.Current.Screen.Height), 0));
        else
            box = WidgetBounds.Of(container, container);
        if (box.IsEmpty)
            box = default;
        return container.ToWorld(new Vector3(Whole(PointOf(box.Min.AsVector2(), box.Size.AsVector2())), 0));
    }

    private Vector2 PointOf(Vector2 corner, Vector2 size)
    {
        var share = side switch
        {
            Side.BottomLeft => new Vector2(0, 0),
            Side.Left => new Vector2(0, 0.5f),
            Side.TopLeft => new Vector2(0, 1),
            Side.Top => new Vector2(0.5f, 1),
            Side.TopRight => new Vector2(1, 1),
            Side.Right => new Vector2(1, 0.5f),
            Side.BottomRight => new Vector2(1, 0),
            Side.Bottom => new Vector2(0.5f, 0),
            _ => new Vector2(0.5f, 0.5f),
        };
        return corner + size * (share + relativeOffset) + pixelOffset;
    }

    private Rect changeAnchor(Rect rect)
    {
        if (m_anchorType == Type.SafeArea)
            return rect;
        var safe = AppView.SafeArea;
        rect = new(rect.X + safe.l, rect.Y + safe.b, rect.Width - safe.l - safe.r, rect.Height - safe.b - safe.t);
        if (m_anchorType != Type.Quellin || !AppView.IsAspectOver)
            return rect;
        var surplus = rect.Width - AppView.DefaultAspect * rect.Height;
        return rect with { X = rect.X + surplus / 2, Width = rect.Width - surplus };
    }

    private static Vector2 Whole(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));
}
