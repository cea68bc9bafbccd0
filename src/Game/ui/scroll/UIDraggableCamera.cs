namespace K7.Game;

/// <summary>
/// Moves its camera as the player drags, flicks and turns the wheel, and brings it back when it has left what there is to
/// see. All places are counted from <see cref="rootForBounds"/>, so that it doesn't matter how the screen around them moves.
/// </summary>
public sealed class UIDraggableCamera : Component
{
    private const float SpringStrength = 13;

    /// <summary>What the camera looks at. It hangs on the same object as the camera, and is neither turned nor scaled.</summary>
    [Authored] public SceneObject? rootForBounds;

    /// <summary>How far the camera goes with the finger, along both sides. With an x above 0 a list scrolls sideways.</summary>
    [Authored] public Vector2 scale = Vector2.One;

    /// <summary>How far one notch of the wheel moves the camera; 0 for not at all.</summary>
    [Authored] public float scrollWheelFactor;

    [Authored] public DragEffect dragEffect = DragEffect.MomentumAndSpring;

    /// <summary>
    /// Whether the camera leaves out the way that it took to see that this is a drag, and so starts without a jerk.
    /// </summary>
    [Authored] public bool smoothDragStart = true;

    /// <summary>How much of each drag goes on as momentum, in percent.</summary>
    [Authored] public float momentumAmount = 35;

    /// <summary>The camera was moved by the player, or by its own momentum.</summary>
    public Action? OnCameraDrag;

    /// <summary>The player let go.</summary>
    public Action? OnEndPress;

    /// <summary>The camera was drawn a step back to what there is to see.</summary>
    public Action? OnSpring;

    /// <summary>The screen or dialog that carries the camera has come to rest.</summary>
    public Action? OnCameraStop;

    /// <summary>Takes the wheel instead of the camera, for lists that turn pages.</summary>
    public Action<float>? OnWheel;

    private readonly Action m_tellSpring;
    private UIScrollViewCameraBase? m_camera;
    private Camera? mCam;
    private PositionSpring? m_spring;
    private Box mBounds = Box.Empty;
    private Flick mMomentum;
    private bool mDragStarted;
    private bool m_fastScrollView;
    private bool m_isPlayAnime;
    private Vector2 m_parentLastPos;

    public UIDraggableCamera() => m_tellSpring = () => OnSpring?.Invoke();

    /// <summary>What happens when the player lets go.</summary>
    public enum DragEffect
    {
        None,
        Momentum,
        MomentumAndSpring,
    }

    public Vector2 currentMomentum
    {
        get => mMomentum.Momentum;
        set => mMomentum.Momentum = value;
    }

    /// <summary>Whether presses, drags and the wheel move the camera. What moves already goes on.</summary>
    public bool IsMove { get; set; } = true;

    /// <summary>Measures what there is to see only when told to, for lists that stay as they are while they move.</summary>
    public bool FastScrollView
    {
        set => m_fastScrollView = value;
    }

    /// <summary>Always draws the camera back to the middle line, for views that are zoomed.</summary>
    public bool ConnectCardScene { get; set; }

    /// <summary>What the player presses now, or nothing.</summary>
    public UIDragCamera? PressingDragCamera { get; private set; }

    /// <summary>Where the camera stands.</summary>
    public Vector2 Position
    {
        get => (Object.LocalPosition - rootForBounds!.LocalPosition).AsVector2();
        set => Object.LocalPosition = rootForBounds!.LocalPosition + new Vector3(value, 0);
    }

    /// <summary>From now on the camera belongs to the list beside it, which knows its window and what it shows.</summary>
    public void SetupForBellam() => m_camera = GetComponent<UIScrollViewCameraBase>();

    /// <summary>The same for a list that has made its cells, which are measured at once.</summary>
    public void SetupRecycle(UIScrollViewCameraBase list)
    {
        m_camera = list;
        SetBounds();
    }

    /// <summary>Measures what there is to see.</summary>
    public Box SetBounds()
    {
        if (m_camera is not null)
            mBounds = m_camera.GetAllBounds();
        else if (Alive(rootForBounds))
            mBounds = WidgetBounds.Of(rootForBounds, rootForBounds);
        return mBounds;
    }

    /// <param name="forwarder">What was pressed, or nothing when the player lets go.</param>
    public void Press(UIDragCamera? forwarder)
    {
        // Letting go counts even when moving was forbidden meanwhile, or the camera would stay pressed for good.
        if (forwarder is null ? PressingDragCamera is null : !IsMove)
            return;
        PressingDragCamera = forwarder;
        if (forwarder is not null)
        {
            mDragStarted = false;
            if (!m_fastScrollView)
                SetBounds();
            StopCamera();
            return;
        }
        if (dragEffect == DragEffect.MomentumAndSpring)
            ConstrainToBounds(false);
        OnEndPress?.Invoke();
    }

    /// <param name="delta">The way of the finger on the screen.</param>
    public void Drag(Vector2 delta)
    {
        if (!IsMove)
            return;
        if (smoothDragStart && !mDragStarted)
        {
            mDragStarted = true;
            return;
        }
        var offset = -delta * scale;
        Object.LocalPosition += new Vector3(offset, 0);
        mMomentum.Push(offset, momentumAmount);
        if (dragEffect != DragEffect.MomentumAndSpring && ConstrainToBounds(true))
            mMomentum.Stop();
        OnCameraDrag?.Invoke();
    }

    /// <param name="delta">The notches that the wheel was turned, positive away from the player.</param>
    public void Scroll(float delta)
    {
        if (!IsRunning || !IsMove)
            return;
        if (OnWheel is not null)
            OnWheel(delta);
        else
            // Away from the player is up, or back to the left.
            mMomentum.Turn((scale.X > 0 ? -delta : delta) * scrollWheelFactor);
    }

    /// <summary>Lets the camera stand where it is.</summary>
    public void StopCamera()
    {
        mMomentum.Stop();
        StopSpring();
    }

    /// <summary>Draws the camera to a place. A newer call replaces an older one.</summary>
    public void BeginSpring(Vector2 position, float strength, Action? onUpdate, Action? onFinished)
    {
        mMomentum.Stop();
        PositionSpring.Begin(Object, rootForBounds!.LocalPosition + new Vector3(position, 0), strength, onUpdate, onFinished);
    }

    /// <summary>Brings the camera back when it has left what there is to see, and tells whether it had.</summary>
    public bool ConstrainToBounds(bool immediate)
    {
        if (!Alive(rootForBounds))
            return false;
        var offset = CalculateConstrainOffset();
        if (offset == default && !ConnectCardScene)
            return false;
        if (immediate)
        {
            Position -= offset;
            return true;
        }
        var target = Position - offset;
        if (m_camera is null && ConnectCardScene)
            target.Y = 0;
        PositionSpring.Begin(
            Object, rootForBounds.LocalPosition + new Vector3(target, 0), SpringStrength, m_camera is null ? null : m_tellSpring);
        return true;
    }

    protected override void Wake()
    {
        mCam = GetComponent<Camera>();
        // Made now, so that nothing is once the camera moves.
        m_spring = Object.GetOrAddComponent<PositionSpring>();
    }

    protected override void Begin()
    {
        m_parentLastPos = ParentPosition;
        if (Alive(rootForBounds))
            return;
        App.LogError($"{Object.Path} needs the 'Root For Bounds' parameter to be set");
        Enabled = false;
    }

    protected override void Shown()
    {
        SetBounds();
        OnCameraDrag?.Invoke();
    }

    protected override void Tick()
    {
        var seconds = RealTime.deltaTime;
        if (PressingDragCamera is not null)
        {
            StopSpring();
            mMomentum.Hold(seconds);
            return;
        }
        if (ParentPosition != m_parentLastPos)
        {
            m_parentLastPos = ParentPosition;
            m_isPlayAnime = true;
            StopCamera();
            return;
        }
        if (m_isPlayAnime)
        {
            m_isPlayAnime = false;
            SetBounds();
            OnCameraStop?.Invoke();
        }
        var way = mMomentum.Step(scale, seconds);
        if (way != default)
            Glide(way);
        else if (ConnectCardScene && Math.Abs(Position.Y) >= 0.001f)
            ConstrainToBounds(false);
    }

    protected override void Paused(bool paused)
    {
        if (m_camera is not null)
            mMomentum.Stop();
    }

    private Vector2 ParentPosition => Object.Parent!.WorldPosition.AsVector2();

    private void Glide(Vector2 way)
    {
        Object.LocalPosition += new Vector3(way, 0);
        if (!m_fastScrollView)
            SetBounds();
        var isStopped = dragEffect == DragEffect.None || mMomentum.IsFromWheel;
        if (!ConstrainToBounds(isStopped))
            StopSpring();
        else if (isStopped)
            mMomentum.Stop();
        OnCameraDrag?.Invoke();
    }

    private void StopSpring() => m_spring?.Stop();

    /// <summary>How far the window lies beyond what there is to see.</summary>
    private Vector2 CalculateConstrainOffset()
    {
        // A page that stands beside the screen is left alone until it comes in.
        if (mBounds.IsEmpty || mCam is { View: { X: >= 1 } or { Y: >= 1 } or { Right: <= 0 } or { Bottom: <= 0 } })
            return default;
        var half = WindowSize / 2;
        Vector2 from = Position - half, to = Position + half;
        // A list that is shorter than its window rests at its start: at the left or the top, or on the other side.
        var rest = m_camera is null ? 0.5f : m_camera.IsReverse ? 1 : 0;
        // And it keeps its place across the way that it scrolls.
        return new Vector2(
            m_camera is not null && scale.X == 0 ? 0 : Flick.Excess(from.X, to.X, mBounds.Min.X, mBounds.Max.X, rest),
            m_camera is not null && scale.Y == 0 ? 0 : Flick.Excess(from.Y, to.Y, mBounds.Min.Y, mBounds.Max.Y, 1 - rest));
    }

    private Vector2 WindowSize
    {
        get
        {
            if (m_camera is not null)
                return m_camera.WindowSize;
            if (mCam is null)
                return default;
            var rect = mCam.ScreenRect;
            var height = mCam.OrthographicSize * 2;
            return new Vector2(height * rect.Width / rect.Height, height);
        }
    }
}
