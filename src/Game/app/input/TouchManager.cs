using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// Hears every touch on the screen that adds it, and finds flicks: drags that are still quick when they end. Positions and ways
/// are in units of the screen, y up.
/// </summary>
public sealed class TouchManager : MonoSingleton<TouchManager>
{
    private const float FlickLength = 7;

    public BoolDelegate? OnPress;
    public VoidDelegate? OnDragStart;
    public VectorDelegate? OnDrag;
    public ObjectDelegate? OnDragOver;
    public VoidDelegate? OnDragEnd;
    public VoidDelegate? OnFlick;

    private float m_pressTime;
    private Vector2 m_startPos;
    private Vector2 m_vecPos;
    private Vector2 m_deltaPos;

    public delegate void BoolDelegate(TouchData data, SceneObject target, bool pressed);

    public delegate void VoidDelegate(TouchData data, SceneObject target);

    public delegate void VectorDelegate(TouchData data, SceneObject target, Vector2 delta);

    public delegate void ObjectDelegate(TouchData data, SceneObject target, SceneObject other);

    public enum TouchType
    {
        OnPress,
        OnDragStart,
        OnDrag,
        OnDragOver,
        OnDragEnd,
        OnFlick,
    }

    public enum SwipeDir
    {
        None,
        Up,
        Down,
        Left,
        Right,
    }

    /// <summary>A moment of a touch.</summary>
    /// <param name="swipe">What it is on the way to, during a drag and for a flick; else nothing but zeros.</param>
    public readonly record struct TouchData(Vector2 currentPos, Camera? camera, SwipeInfo swipe)
    {
        /// <summary>What brought the touch; one router serves all cameras.</summary>
        public InputRouter uiCamera => InputRouter.Current;
    }

    /// <param name="vec2">The last step of a drag, or all of a flick.</param>
    /// <param name="time">Seconds since the drag began.</param>
    public readonly record struct SwipeInfo(SwipeDir dir, Vector2 startPos, Vector2 vec2, float time)
    {
        public float length => vec2.Length();
    }

    public float m_swipeTime => AppTime.unscaledTime - m_pressTime;

    /// <summary>Forgets all handlers but those of flicks.</summary>
    public void Reset()
    {
        OnPress = null;
        OnDragStart = OnDragEnd = null;
        OnDrag = null;
        OnDragOver = null;
    }

    public static SwipeDir GetSwipeDir(Vector2 way) =>
        Math.Abs(way.X) > Math.Abs(way.Y)
            ? way.X >= 0 ? SwipeDir.Right : SwipeDir.Left
            : way.Y >= 0 ? SwipeDir.Up : SwipeDir.Down;

    protected override void onAwake()
    {
        var router = InputRouter.Current;
        router.Everywhere.Pressed += Press;
        router.Everywhere.DragStarted += DragStart;
        router.Everywhere.Dragged += Drag;
        router.Everywhere.DraggedOver += DragOver;
        router.Everywhere.DragEnded += DragEnd;
        router.FallThrough = Object;
    }

    protected override void onDestroy()
    {
        if (InputRouter.CurrentOrNone is not { Everywhere: var everywhere })
            return;
        everywhere.Pressed -= Press;
        everywhere.DragStarted -= DragStart;
        everywhere.Dragged -= Drag;
        everywhere.DraggedOver -= DragOver;
        everywhere.DragEnded -= DragEnd;
    }

    private static TouchData Touch(SwipeInfo swipe = default) =>
        new(InputRouter.Current.Position, InputRouter.Current.EventCamera, swipe);

    private SwipeInfo Swipe(Vector2 way) => new(GetSwipeDir(m_deltaPos), m_startPos, way, m_swipeTime);

    private void Press(SceneObject target, bool pressed) => OnPress?.Invoke(Touch(), target, pressed);

    private void DragStart(SceneObject target)
    {
        m_pressTime = AppTime.unscaledTime;
        m_startPos = InputRouter.Current.Position;
        m_vecPos = default;
        OnDragStart?.Invoke(Touch(), target);
    }

    private void Drag(SceneObject target, Vector2 delta)
    {
        m_vecPos += delta;
        m_deltaPos = delta;
        OnDrag?.Invoke(Touch(Swipe(delta)), target, delta);
    }

    private void DragOver(SceneObject target, SceneObject other) => OnDragOver?.Invoke(Touch(), target, other);

    private void DragEnd(SceneObject target)
    {
        OnDragEnd?.Invoke(Touch(), target);
        if (m_vecPos != default && m_deltaPos.Length() > FlickLength)
            OnFlick?.Invoke(Touch(Swipe(m_vecPos)), target);
        m_startPos = m_vecPos = m_deltaPos = default;
    }
}
