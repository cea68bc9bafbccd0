using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// A scroll bar: a thumb on a track, as long as the window is of the whole. The player drags it, or presses the track to
/// bring it there. It goes away when there is nothing to scroll.
/// </summary>
public sealed class UIScrollViewCameraBar : Component
{
    /// <summary>A window this large a share of the whole shows all.</summary>
    private const float FullSize = 0.99f;

    [Authored] private Widget m_back = null!;
    [Authored] private Widget m_front = null!;

    /// <summary>So long the thumb of the longest list is, to be seen and held.</summary>
    [Authored] private float m_leastLength = 32;

    /// <summary>Told that the list fits into its window now.</summary>
    public Action? HideCallBack;

    /// <summary>Told that it doesn't any more.</summary>
    public Action? DisplayCallBack;

    private Action? m_valueChanged;
    private float m_value;
    private float m_size = 1;
    private float m_hold;
    private bool m_isSideScroll;

    /// <summary>Where the window is, from 0 at the start to 1 at the end.</summary>
    public float BarValue
    {
        get => m_value;
        set
        {
            m_value = Math.Clamp(value, 0, 1);
            Place();
            m_valueChanged?.Invoke();
        }
    }

    /// <summary>Whether the player holds the bar.</summary>
    public bool IsPress { get; private set; }

    /// <summary>Has somebody told whenever <see cref="BarValue"/> was set.</summary>
    public void OnValueChange(Action callback) => m_valueChanged += callback;

    public void OnValueChangeDelete(Action callback) => m_valueChanged -= callback;

    /// <summary>Fits the thumb to what there is to see.</summary>
    public void Refresh(Box content, Vector2 window, bool isSideScroll)
    {
        m_isSideScroll = isSideScroll;
        var (part, whole) = isSideScroll ? (window.X, content.Size.X) : (window.Y, content.Size.Y);
        m_size = whole > 0 ? Math.Min(1, part / whole) : 1;
        if (m_size > FullSize)
        {
            Show(false);
            HideCallBack?.Invoke();
        }
        else if (!m_front.Object.ActiveSelf)
        {
            Show(true);
            DisplayCallBack?.Invoke();
        }
        Place();
    }

    protected override void Begin()
    {
        foreach (var part in (Widget[])[m_back, m_front])
        {
            var touches = part.Object.GetOrAddComponent<TouchListener>();
            touches.Pressed += OnPress;
            touches.Dragged += (_, _) => Follow();
        }
    }

    private float Track => Math.Max(1, m_isSideScroll ? m_back.Width : m_back.Height);

    private float Thumb => Math.Min(Track, Math.Max(m_leastLength, Track * m_size));

    private void Show(bool isShown)
    {
        m_back.Object.SetActive(isShown);
        m_front.Object.SetActive(isShown);
    }

    private void Place()
    {
        // From the start of the track: the left, or the top.
        var middle = (Track - Thumb) * m_value + Thumb / 2 - Track / 2;
        var (from, at) = (m_back.Middle, m_front.Object);
        m_front.Size = m_isSideScroll ? m_front.Size with { X = Thumb } : m_front.Size with { Y = Thumb };
        at.LocalPosition =
            new Vector3(m_isSideScroll ? from + new Vector2(middle, 0) : from - new Vector2(0, middle), at.LocalPosition.Z);
    }

    private void OnPress(SceneObject touched, bool pressed)
    {
        IsPress = pressed;
        if (!pressed)
            return;
        // The thumb is held where it was taken; a press beside it brings its middle to the finger.
        var fromMiddle = Pointer - ((Track - Thumb) * m_value + Thumb / 2);
        m_hold = Math.Abs(fromMiddle) <= Thumb / 2 ? fromMiddle : 0;
        Follow();
    }

    private void Follow()
    {
        var way = Track - Thumb;
        if (IsPress && way > 0)
            BarValue = (Pointer - m_hold - Thumb / 2) / way;
    }

    /// <summary>Where the finger is, from the start of the track.</summary>
    private float Pointer
    {
        get
        {
            var router = InputRouter.Current;
            if (router.EventCamera is not { } camera)
                return 0;
            var at = m_back.Object.ToLocal(camera.ScreenToWorld(new Vector3(router.Position, 0))).AsVector2() - m_back.Middle;
            return Track / 2 + (m_isSideScroll ? at.X : -at.Y);
        }
    }
}
