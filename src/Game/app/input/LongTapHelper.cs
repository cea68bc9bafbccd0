using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// Tells when its object is held for more than a second without being dragged. A list below the finger then stays where it
/// is. Costs nothing while nothing is pressed.
/// </summary>
public sealed class LongTapHelper : Component
{
    public const float DefaultTime = 1.0f;
    public const float RangeLength = 0.001f;

    private readonly Procedure m_proc = new();
    private float m_pressingTime;
    private bool m_isInit;

    public LongTapHelper() => IsResting = true;

    /// <summary>Runs once for each press, after the sound of a click.</summary>
    public Action? OnLongTap { get; set; }

    /// <summary>The one on the object, which needs a collider.</summary>
    public static LongTapHelper Get(SceneObject target)
    {
        var helper = target.GetOrAddComponent<LongTapHelper>();
        helper.Init();
        return helper;
    }

    protected override void Wake() => Init();

    protected override void Tick() => m_proc.Update();

    /// <summary>An object that was hidden while it was held is held no longer.</summary>
    protected override void Hidden() => Stop();

    private void Init()
    {
        if (m_isInit)
            return;
        m_isInit = true;
        var listener = Object.GetOrAddComponent<TouchListener>();
        listener.Pressed += OnPress;
        listener.Dragged += OnDrag;
    }

    private void OnPress(SceneObject touched, bool pressed)
    {
        if (!pressed)
        {
            Stop();
        }
        else if (m_proc.Func is null)
        {
            m_pressingTime = 0;
            m_proc.Func = CountUp;
            IsResting = false;
        }
    }

    private void OnDrag(SceneObject touched, Vector2 way)
    {
        if (Math.Abs(way.X) > RangeLength || Math.Abs(way.Y) > RangeLength)
            Stop();
    }

    private void CountUp()
    {
        m_pressingTime += AppTime.deltaTime;
        if (m_pressingTime <= DefaultTime)
            return;
        Stop();
        if (GetComponent<UIDragCamera>() is { } forwarder)
            forwarder.DragDisable = true;
        if (OnLongTap is not { } longTap)
            return;
        AppBasicCueSheet.ClickPlay();
        longTap();
    }

    private void Stop()
    {
        m_proc.Func = null;
        IsResting = true;
    }
}
