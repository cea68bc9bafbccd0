namespace K7.Game;

/// <summary>
/// A window in which the content itself moves: for drums of numbers, rows of banners and feeds, whose items are few. It
/// stands on the object of the panel that cuts them off. Long lists have a camera instead (<see cref="UIScrollViewCamera"/>).
/// </summary>
public sealed class ScrollView : Component
{
    private const float SpringStrength = 13;

    /// <summary>Which way it goes, to the right or up.</summary>
    [Authored] public Vector2 movement = Vector2.UnitY;

    [Authored] public float momentumAmount = 35;

    [Authored] public float scrollWheelFactor = 0.25f;

    /// <summary>
    /// The corner at which content rests that is smaller than the window, and where <see cref="ResetPosition"/> begins.
    /// </summary>
    [Authored] public Vector2 contentPivot = new(0, 1);

    /// <summary>The content was moved, by whatever.</summary>
    public Action? Moved;

    /// <summary>The player let go.</summary>
    public Action? DragEnded;

    /// <summary>Takes the wheel, for views that go from item to item.</summary>
    public Action<float>? Wheel;

    private readonly Action m_tellMoved;
    private Flick m_flick;
    private Vector2 m_lastPlace;

    public ScrollView() => m_tellMoved = Follow;

    public Panel Panel => field ??= Object.GetOrAddComponent<Panel>();

    /// <summary>Where the content can rest: nothing ends under an edge that fades.</summary>
    private Vector2 Room => Panel.ClipSize - 2 * Panel.ClipSoftness;

    /// <summary>Whether the player holds it.</summary>
    public bool IsPressed { get; private set; }

    public bool IsVertical => movement.Y != 0;

    /// <summary>Whether it comes back when it has left its content. Content without an end switches this off.</summary>
    public bool IsRestricted { get; set; } = true;

    public Vector2 Momentum
    {
        get => m_flick.Momentum;
        set => m_flick.Momentum = value;
    }

    public void Press(bool pressed)
    {
        IsPressed = pressed;
        if (pressed)
        {
            Stop();
            return;
        }
        RestrictWithinBounds();
        DragEnded?.Invoke();
    }

    public void Drag(Vector2 way)
    {
        way *= movement;
        m_flick.Push(way, momentumAmount);
        Move(way);
    }

    public void Scroll(float notches)
    {
        if (Wheel is not null)
            Wheel(notches);
        else
            m_flick.Turn((IsVertical ? -notches : notches) * scrollWheelFactor);
    }

    /// <summary>Moves the content. The window stays where it is.</summary>
    public void Move(Vector2 way)
    {
        Object.LocalPosition += new Vector3(way, 0);
        Follow();
    }

    /// <summary>Draws the content so far, or moves it there at once.</summary>
    public void Spring(Vector2 way, float strength, bool immediate, Action? finished = null)
    {
        Stop();
        if (!immediate && way.Length() > 0.01f)
        {
            PositionSpring.Begin(Object, Object.LocalPosition + new Vector3(way, 0), strength, m_tellMoved, finished);
            return;
        }
        Move(way);
        finished?.Invoke();
    }

    public void Stop()
    {
        m_flick.Stop();
        GetComponent<PositionSpring>()?.Stop();
    }

    /// <summary>Brings the content back into the window when it has left it, and tells whether it had.</summary>
    public bool RestrictWithinBounds()
    {
        var excess = IsRestricted ? Excess(WidgetBounds.Of(Object, Object)) * movement : default;
        if (excess == default)
            return false;
        PositionSpring.Begin(Object, Object.LocalPosition + new Vector3(excess, 0), SpringStrength, m_tellMoved);
        return true;
    }

    /// <summary>Goes back to where the content begins.</summary>
    public void ResetPosition()
    {
        Stop();
        var content = WidgetBounds.Of(Object, Object);
        if (content.IsEmpty)
            return;
        var (from, size) = (content.Min.AsVector2(), content.Size.AsVector2());
        Move((Panel.ClipCenter + Room * (contentPivot - new Vector2(0.5f)) - from - size * contentPivot) * movement);
    }

    protected override void Wake() => m_lastPlace = Object.LocalPosition.AsVector2();

    protected override void Tick()
    {
        if (IsPressed)
        {
            m_flick.Hold(RealTime.deltaTime);
            return;
        }
        var way = m_flick.Step(movement, RealTime.deltaTime);
        if (way == default)
            return;
        Move(way);
        if (!RestrictWithinBounds())
            GetComponent<PositionSpring>()?.Stop();
    }

    /// <summary>The window goes back by as much as its object went, so that only the content has moved.</summary>
    private void Follow()
    {
        var place = Object.LocalPosition.AsVector2();
        Panel.ClipCenter -= place - m_lastPlace;
        m_lastPlace = place;
        Moved?.Invoke();
    }

    private Vector2 Excess(Box content)
    {
        if (content.IsEmpty)
            return default;
        Vector2 from = Panel.ClipCenter - Room / 2, to = from + Room;
        return new Vector2(
            Flick.Excess(from.X, to.X, content.Min.X, content.Max.X, contentPivot.X),
            Flick.Excess(from.Y, to.Y, content.Min.Y, content.Max.Y, contentPivot.Y));
    }
}
