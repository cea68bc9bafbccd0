using System.Numerics;
using K7.Engine.Platform;
using K7.Engine.Rendering;
using K7.Engine.Scene;

namespace K7.Engine.Input;

/// <summary>
/// Brings what the player does to the objects it is meant for, once a frame, before anything else steps. A press belongs
/// to the object under the pointer until it is let go, wherever pointer and object move. Positions are units of the
/// screen from its bottom left corner.
/// </summary>
public sealed class InputRouter : IDisposable
{
    private static readonly PerGame<InputRouter?> Running = new();

    /// <summary>A press that moved farther than this is a drag.</summary>
    private const float DragThreshold = 10;

    private const double DoubleClickSeconds = 0.35;

    /// <summary>The slowest hands take so long for one.</summary>
    private const double SlowDoubleClickSeconds = 0.45;

    /// <summary>A question can't be read in less.</summary>
    private const double ReadingSeconds = 0.7;

    /// <summary>Who hurries things on doesn't pause for so long.</summary>
    private const double CalmSeconds = 1.5;

    /// <summary>Who taps for so long means it.</summary>
    private const double LongestHurry = 3.5;

    private readonly Stage _stage;
    private readonly World _world;
    private SceneObject? _fallThrough;
    private SceneObject? _pressed;
    private BoxCollider? _pressedCollider;
    private TouchListener? _pressedListener;
    private SceneObject? _hovered;
    private SceneObject? _draggedOver;
    private SceneObject? _clicked;
    private bool _isClickedTwice;
    private double _clickedAt;
    private Vector2 _clickedPlace;
    private double _touchedAt;
    private Vector2 _pressedAt;
    private bool _isDragging;
    private bool _isDragTaken;
    private double _deafUntil;

    public InputRouter(Stage stage)
    {
        _stage = stage;
        _world = World.Current;
        _world.FrameBegins += Step;
        CurrentOrNone = this;
    }

    public static InputRouter Current =>
        CurrentOrNone ?? throw new InvalidOperationException("Nobody brings the player's input.");

    public static InputRouter? CurrentOrNone { get => Running.Value; private set => Running.Value = value; }

    /// <summary>Keys and typed text; what the pointer does is better heard from a <see cref="TouchListener"/>.</summary>
    public InputState State => _stage.Platform.Input;

    /// <summary>Hears every event, whatever object it is meant for, and before that object does.</summary>
    public TouchListener Everywhere { get; } = new();

    /// <summary>The object that gets the touches that meet nothing else; the world's root unless one is set.</summary>
    public SceneObject FallThrough
    {
        get => _fallThrough.OrNone() ?? _world.Root;
        set => _fallThrough = value;
    }

    public Vector2 Position { get; private set; }

    /// <summary>What the first touch, that is the mouse button, does in this frame.</summary>
    public PointerPhase Phase => State.Phase;

    /// <summary>The camera through which the last touch met its object.</summary>
    public Camera? EventCamera { get; private set; }

    /// <summary>Who takes what is typed. Meanwhile Escape means that text and is no back key.</summary>
    public Component? KeyFocus { get; set; }

    /// <summary>Whether the last press was the other half of a double click whose first half has met something else.</summary>
    public bool IsAfterthought { get; private set; }

    /// <summary>
    /// For whoever goes away at a click, such as a dialog: should that have been a double click, its other half meets nothing of
    /// what lay below.
    /// </summary>
    public void TakeWholeClick() => _deafUntil = Math.Max(_deafUntil, _clickedAt + SlowDoubleClickSeconds);

    /// <summary>
    /// For whoever comes and asks something, or has a button that costs something: until it can have been read, nothing of it is
    /// pressed at the place of the last click. Whoever moves there can press it at once.
    /// </summary>
    public void TakeTimeToRead() => _deafUntil = _world.Time.UnscaledTime + ReadingSeconds;

    /// <summary>
    /// For a button that costs something, and comes where the player may still be tapping to hurry things on: lasts until they
    /// have stopped, and so look at what has come.
    /// </summary>
    public IWait Calm()
    {
        var time = _world.Time;
        var began = _touchedAt = time.UnscaledTime;
        return Wait.Until(() => time.UnscaledTime - _touchedAt >= CalmSeconds || time.UnscaledTime - began >= LongestHurry);
    }

    /// <summary>Whether the back key went down in this frame.</summary>
    public bool BackPressed { get; private set; }

    /// <summary>What a touch at this place would meet, or nothing.</summary>
    public BoxCollider? TopmostAt(Vector2 position) => TouchSearch.Find(_stage, position, out _);

    /// <summary>Fills the list with all that lies under this place, covered or not.</summary>
    public void AllAt(Vector2 position, List<BoxCollider> found)
    {
        found.Clear();
        TouchSearch.FindAll(_stage, position, found);
    }

    public void Dispose()
    {
        _world.FrameBegins -= Step;
        if (CurrentOrNone == this)
            CurrentOrNone = null;
    }

    private void Step()
    {
        BackPressed = State.KeyPressed(Key.Escape) && KeyFocus is not { IsRunning: true, IsAlive: true };
        if (BackPressed)
            _deafUntil = 0; // whoever closes something by a key means the next click
        var before = Position;
        _stage.Screen.Fit(_stage.Platform.PixelWidth, _stage.Platform.PixelHeight);
        Position = _stage.Screen.FromWindow(State.Pointer);
        var collider = TouchSearch.Find(_stage, Position, out var camera);
        var found = collider?.Object ?? FallThrough;
        if (_pressed is null || State.PointerPressed)
            EventCamera = camera;

        if (_pressed is { IsAlive: false } || _pressedCollider is { IsRunning: false } or { IsAlive: false })
            EndPress(null);
        if (!State.PointerDown && !State.PointerReleased)
            Hover(found);
        if (State.PointerPressed)
            Press(found, collider);
        else if (_pressed is not null && Position != before)
            Drag(found, Position - before);
        if (State.PointerReleased)
            EndPress(found);
        if (State.Wheel != 0)
        {
            Everywhere.Scrolled?.Invoke(found, State.Wheel);
            ListenerOf(found)?.Scrolled?.Invoke(found, State.Wheel);
        }
    }

    private void Hover(SceneObject found)
    {
        if (found == _hovered)
            return;
        if (_hovered is { IsAlive: true } left)
        {
            Everywhere.Hovered?.Invoke(left, false);
            ListenerOf(left)?.Hovered?.Invoke(left, false);
        }
        _hovered = found;
        Everywhere.Hovered?.Invoke(found, true);
        ListenerOf(found)?.Hovered?.Invoke(found, true);
    }

    private void Press(SceneObject found, BoxCollider? collider)
    {
        var now = _touchedAt = _world.Time.UnscaledTime;
        var isElsewhere =
            _clicked is not null && _clicked != found && Vector2.Distance(Position, _clickedPlace) <= DragThreshold;
        IsAfterthought = isElsewhere && now - _clickedAt <= DoubleClickSeconds;
        if (isElsewhere && now <= _deafUntil)
            return;
        _deafUntil = 0;
        (_pressed, _pressedCollider, _pressedListener, _pressedAt) = (found, collider, ListenerOf(found), Position);
        _isDragging = _isDragTaken = false;
        Everywhere.Pressed?.Invoke(found, true);
        _pressedListener?.Pressed?.Invoke(found, true);
    }

    private void Drag(SceneObject found, Vector2 way)
    {
        var dragged = _pressed!;
        var listener = _pressedListener ??= ListenerOf(dragged);
        if (!_isDragging)
        {
            if (Vector2.Distance(Position, _pressedAt) <= DragThreshold)
                return;
            _isDragging = true;
            _isDragTaken = Everywhere.TakesDrags || listener is { TakesDrags: true };
            _draggedOver = dragged;
            Everywhere.DragStarted?.Invoke(dragged);
            listener?.DragStarted?.Invoke(dragged);
        }
        Everywhere.Dragged?.Invoke(dragged, way);
        listener?.Dragged?.Invoke(dragged, way);
        if (found == _draggedOver)
            return;
        _draggedOver = found;
        Everywhere.DraggedOver?.Invoke(dragged, found);
        listener?.DraggedOver?.Invoke(dragged, found);
    }

    /// <param name="found">What the pointer was over when it was let go; nothing when the pressed object went away.</param>
    private void EndPress(SceneObject? found)
    {
        if (_pressed is not { } pressed)
            return;
        // Even a listener that was destroyed hears the end, or whoever it serves would wait for it for ever.
        var listener = _pressedListener ?? ListenerOf(pressed);
        var wasDragging = _isDragging;
        var isClick = found == pressed && !_isDragTaken;
        _pressed = _draggedOver = null;
        _isDragging = false;
        Everywhere.Pressed?.Invoke(pressed, false);
        listener?.Pressed?.Invoke(pressed, false);
        if (wasDragging)
        {
            Everywhere.DragEnded?.Invoke(pressed);
            listener?.DragEnded?.Invoke(pressed);
        }
        // The handlers so far may have switched the object off.
        if (isClick && pressed.IsAlive && _pressedCollider is null or { IsRunning: true })
            Click(pressed, listener);
    }

    private void Click(SceneObject target, TouchListener? listener)
    {
        var now = _world.Time.UnscaledTime;
        var isSecond = _clicked == target && !_isClickedTwice && now - _clickedAt <= DoubleClickSeconds;
        // A cover without a listener only holds clicks off: whoever clicks again still means what lies there.
        if (listener is not null || _pressedCollider is null)
            (_clicked, _isClickedTwice, _clickedAt, _clickedPlace) = (target, isSecond, now, _pressedAt);
        Everywhere.Clicked?.Invoke(target);
        listener?.Clicked?.Invoke(target);
        if (!isSecond)
            return;
        Everywhere.DoubleClicked?.Invoke(target);
        listener?.DoubleClicked?.Invoke(target);
    }

    private static TouchListener? ListenerOf(SceneObject target) => target.GetComponent<TouchListener>();
}
