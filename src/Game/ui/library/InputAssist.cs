using K7.Engine.Input;
using K7.Engine.Platform;

namespace TovarLib;

/// <summary>Where the first touch is and what it does. Positions are zero while nothing touches.</summary>
public sealed class InputAssist : Component
{
    private static readonly PerGame<InputAssist?> m_instance = new();
    private int m_touchingFrameCount;

    public Vector3 TouchPosition { get; private set; }

    public Vector3 TouchPositionPrev { get; private set; }

    public bool IsContinuingTouch => m_touchingFrameCount > 1;

    public static InputAssist? GetInstance() => m_instance.Value.OrNone();

    public static bool IsTouchScreen() => InputRouter.Current.Phase != PointerPhase.None;

    public static bool IsTouchScreenBegin() => InputRouter.Current.Phase == PointerPhase.Began;

    public static bool IsTouchReleaseScreen() => InputRouter.Current.Phase == PointerPhase.Ended;

    public static Vector3 GetTouchPosition() => IsTouchScreen() ? new Vector3(InputRouter.Current.Position, 0) : default;

    protected override void Wake() => m_instance.Value = m_instance.Value.OrNone() ?? this;

    protected override void Tick()
    {
        TouchPositionPrev = TouchPosition;
        TouchPosition = GetTouchPosition();
        m_touchingFrameCount = IsTouchScreen() ? m_touchingFrameCount + 1 : 0;
    }
}
