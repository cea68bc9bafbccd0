using System.Numerics;

namespace K7.Engine.Platform;

/// <summary>
/// What the player did since the last frame. The window, tests and scripts all feed it through the same queue, and
/// <see cref="Step"/> takes from it what fits into one frame: a press and its release never fall into the same frame,
/// however quick the click was, and a press is seen at the place where it happened. Allocates nothing.
/// </summary>
public sealed class InputState
{
    private enum Kind : byte { Move, Press, Release, Wheel, KeyDown, KeyRepeat, KeyUp, Character, Composition }

    private readonly record struct Event(Kind Kind, float X, float Y, int Code, string? Text = null);

    private const int KeyCount = (int)Key.D9 + 1;

    private Event[] _queue = new Event[64];
    private int _first, _count;
    private readonly bool[] _down = new bool[KeyCount];
    private readonly bool[] _pressed = new bool[KeyCount];
    private readonly bool[] _repeated = new bool[KeyCount];
    private readonly char[] _text = new char[64];
    private int _textLength;
    private Vector2 _queuedPointer;
    private float _turned;

    /// <summary>In window pixels from the top left corner.</summary>
    public Vector2 Pointer { get; private set; }
    public bool PointerDown { get; private set; }
    public bool PointerPressed { get; private set; }
    public bool PointerReleased { get; private set; }
    public bool PointerMoved { get; private set; }

    /// <summary>Notches turned in this frame, positive away from the player.</summary>
    public float Wheel { get; private set; }

    /// <summary>
    /// Whole notches that were completed in this frame, for what goes on by steps: a touchpad or a fine wheel takes many frames
    /// for one.
    /// </summary>
    public int WheelSteps { get; private set; }

    public PointerPhase Phase =>
        PointerPressed ? PointerPhase.Began
        : PointerReleased ? PointerPhase.Ended
        : !PointerDown ? PointerPhase.None
        : PointerMoved ? PointerPhase.Moved : PointerPhase.Stationary;

    /// <summary>The characters typed in this frame, as the keyboard's layout gives them.</summary>
    public ReadOnlySpan<char> TypedText => _text.AsSpan(0, _textLength);

    /// <summary>What is being put together with the system's help, such as an accent that waits for its letter.</summary>
    public string Composition { get; private set; } = "";

    public bool KeyDown(Key key) => _down[(int)key];

    /// <summary>True in the one frame in which the key went down.</summary>
    public bool KeyPressed(Key key) => _pressed[(int)key];

    /// <summary>True when the key went down, and again at the system's repeat rate while it is held: for text fields.</summary>
    public bool KeyTyped(Key key) => _pressed[(int)key] || _repeated[(int)key];

    // What follows feeds the queue. It takes effect at the next Step.

    public void MovePointer(Vector2 pixels)
    {
        if (pixels == _queuedPointer)
            return;
        _queuedPointer = pixels;
        Enqueue(new Event(Kind.Move, pixels.X, pixels.Y, 0));
    }

    public void PressPointer() => Enqueue(new Event(Kind.Press, 0, 0, 0));
    public void ReleasePointer() => Enqueue(new Event(Kind.Release, 0, 0, 0));
    public void TurnWheel(float notches) => Enqueue(new Event(Kind.Wheel, notches, 0, 0));
    public void PressKey(Key key) => Enqueue(new Event(Kind.KeyDown, 0, 0, (int)key));
    public void RepeatKey(Key key) => Enqueue(new Event(Kind.KeyRepeat, 0, 0, (int)key));
    public void ReleaseKey(Key key) => Enqueue(new Event(Kind.KeyUp, 0, 0, (int)key));

    /// <summary>Moves there, presses and lets go: seen as two frames.</summary>
    public void Click(Vector2 pixels)
    {
        MovePointer(pixels);
        PressPointer();
        ReleasePointer();
    }

    /// <summary>Presses the key and lets go: seen as two frames.</summary>
    public void TapKey(Key key)
    {
        PressKey(key);
        ReleaseKey(key);
    }

    public void Type(ReadOnlySpan<char> text)
    {
        foreach (var rune in text.EnumerateRunes())
            TypeCharacter(rune.Value);
    }

    public void TypeCharacter(int codePoint) => Enqueue(new Event(Kind.Character, 0, 0, codePoint));

    public void Compose(string text) => Enqueue(new Event(Kind.Composition, 0, 0, 0, text));

    /// <summary>True while fed input still waits for a later frame.</summary>
    public bool HasPending => _count > 0;

    /// <summary>Begins a frame: forgets what the last one saw and takes the next input from the queue.</summary>
    public void Step()
    {
        PointerPressed = PointerReleased = PointerMoved = false;
        Wheel = WheelSteps = 0;
        _textLength = 0;
        Array.Clear(_pressed);
        Array.Clear(_repeated);
        while (_count > 0 && Apply(_queue[_first]))
        {
            _first = (_first + 1) % _queue.Length;
            _count--;
        }
    }

    /// <summary>False when the event must wait for the next frame.</summary>
    private bool Apply(in Event e)
    {
        var pointerActed = PointerPressed || PointerReleased;
        switch (e.Kind)
        {
            case Kind.Move:
                if (pointerActed)
                    return false;
                Pointer = new Vector2(e.X, e.Y);
                PointerMoved = true;
                return true;
            case Kind.Press:
                if (pointerActed)
                    return false;
                PointerPressed = !PointerDown;
                PointerDown = true;
                return true;
            case Kind.Release:
                if (pointerActed)
                    return false;
                PointerReleased = PointerDown;
                PointerDown = false;
                return true;
            case Kind.Wheel:
                Wheel += e.X;
                // Turning back begins anew. A finger that slips sideways turns nothing, and takes nothing back.
                _turned = _turned * e.X < 0 ? e.X : _turned + e.X;
                WheelSteps += (int)_turned;
                _turned -= (int)_turned;
                return true;
            case Kind.KeyDown:
                if (_pressed[e.Code])
                    return false;
                _pressed[e.Code] = !_down[e.Code];
                _down[e.Code] = true;
                return true;
            case Kind.KeyRepeat:
                if (_pressed[e.Code] || _repeated[e.Code])
                    return false;
                _repeated[e.Code] = true;
                return true;
            case Kind.KeyUp:
                if (_pressed[e.Code])
                    return false;
                _down[e.Code] = false;
                return true;
            case Kind.Composition:
                Composition = e.Text!;
                return true;
            default:
                if (_textLength + 2 > _text.Length)
                    return false;
                _textLength += new System.Text.Rune(e.Code).EncodeToUtf16(_text.AsSpan(_textLength));
                return true;
        }
    }

    private void Enqueue(in Event e)
    {
        if (_count == _queue.Length)
        {
            var larger = new Event[_queue.Length * 2];
            for (var i = 0; i < _count; i++)
                larger[i] = _queue[(_first + i) % _queue.Length];
            (_queue, _first) = (larger, 0);
        }
        _queue[(_first + _count++) % _queue.Length] = e;
    }
}
