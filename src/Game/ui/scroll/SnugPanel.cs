namespace K7.Game;

/// <summary>
/// A panel that ends where the list on it ends, and grows with it. Of several lists the one that is on counts; without any the
/// panel has the size that its template gives it.
/// </summary>
public sealed class SnugPanel : Component
{
    private const float Speed = 16;

    /// <summary>Through less than this nobody would know what they see of the room.</summary>
    private const float LeastView = 50;

    [Authored] private UIScrollViewCameraBase[] m_lists = [];

    /// <summary>An empty list has something to say, and needs that much.</summary>
    [Authored] private float m_least;

    private Vector2 m_size;
    private float m_free;
    private bool m_isSettled;

    protected override void Wake() => m_size = GetComponent<Sprite>()!.Size;

    protected override void Shown() => m_isSettled = false;

    protected override void LateTick()
    {
        var list = Array.Find(m_lists, list => list.Object.ActiveInHierarchy);
        if (list is { IsFilled: false })
            return;
        var free = list switch
        {
            null => 0,
            { IsEmpty: true } => Math.Max(0, m_size.Y - m_least),
            { RoomBelow: < LeastView } => 0,
            _ => list.RoomBelow,
        };
        if (free == m_free && m_isSettled)
            return;
        var step = m_isSettled ? Math.Min(1, RealTime.deltaTime * Speed) : 1;
        Shorten(Math.Abs(free - m_free) < 0.5f ? free : float.Lerp(m_free, free, step));
        m_isSettled = true;
    }

    private void Shorten(float free)
    {
        Object.LocalPosition += new Vector3(0, (free - m_free) / 2, 0);
        GetComponent<Sprite>()!.Size = m_size with { Y = m_size.Y - free };
        m_free = free;
    }
}
