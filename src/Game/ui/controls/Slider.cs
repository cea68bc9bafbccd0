using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// A knob on a track, for an amount from 0 to 1. It is dragged, put by a touch on the track, or turned with the wheel.
/// </summary>
public sealed class Slider : MonoAutoHierarchy
{
    private const float Notch = 0.05f;

    /// <summary>Told every amount that the player moves it to.</summary>
    public Action<float>? Changed;

    /// <summary>Told the amount at which the player leaves it.</summary>
    public Action<float>? Released;

    [Part("Base")] private Widget m_track = null!;
    [Part("Gauge")] private Sprite m_fill = null!;
    [Part("Thumb")] private Sprite m_knob = null!;

    /// <summary>From the pointer to the knob's middle, so that a knob that is taken at its edge doesn't jump.</summary>
    private float m_grip;

    public Slider() => IsResting = true;

    /// <summary>Setting it tells nobody.</summary>
    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            m_fill.FillAmount = field;
            m_knob.Object.LocalPosition = m_knob.Object.LocalPosition with { X = (field - 0.5f) * m_track.Width };
        }
    }

    private float PointerX => InputRouter.Current is { EventCamera: { } camera } input
        ? Object.ToLocal(camera.ScreenToWorld(new Vector3(input.Position, 0))).X
        : 0;

    protected override void Wake()
    {
        Value = Value;
        var touches = Object.GetOrAddComponent<TouchListener>();
        touches.Pressed = (_, isDown) => Press(isDown);
        touches.Dragged = (_, _) => FollowPointer();
        touches.Scrolled = (_, notches) =>
        {
            if (InputRouter.Current.State.WheelSteps == 0)
                return;
            MoveTo(MathF.Round(Value / Notch + Math.Sign(notches)) / (1 / Notch));
            Released?.Invoke(Value);
        };
    }

    private void Press(bool isDown)
    {
        m_knob.Object.LocalScale = isDown ? new Vector3(1.15f, 1.15f, 1) : Vector3.One;
        if (!isDown)
        {
            Released?.Invoke(Value);
            return;
        }
        var way = m_knob.Object.LocalPosition.X - PointerX;
        m_grip = Math.Abs(way) <= m_knob.Width / 2 ? way : 0;
        if (m_grip != way)
            FollowPointer();
    }

    private void FollowPointer() => MoveTo((PointerX + m_grip) / m_track.Width + 0.5f);

    private void MoveTo(float amount)
    {
        var before = Value;
        Value = amount;
        if (Value != before)
            Changed?.Invoke(Value);
    }
}
