namespace K7.Game;

/// <summary>Covers the screen with four widgets that leave a rectangle free: to dim all else, or to catch its touches.</summary>
public sealed class TutorialHole : Component
{
    /// <summary>Far enough beyond the screen's edges.</summary>
    private const float Reach = 1000;

    /// <summary>The size of a hole that leaves the whole screen free, wherever its middle is.</summary>
    public static readonly Vector2 Everything = new(4 * Reach);

    [Authored] private Widget m_above = null!;
    [Authored] private Widget m_below = null!;
    [Authored] private Widget m_left = null!;
    [Authored] private Widget m_right = null!;

    /// <summary>Fills the hole, to round its corners.</summary>
    [Authored] private Widget? m_rim;

    /// <param name="at">The hole's middle, from this object.</param>
    public void Open(Vector2 at, Vector2 size)
    {
        Vector2 low = at - size / 2, high = at + size / 2;
        Place(m_above, new(-Reach, high.Y), new(Reach, Reach));
        Place(m_below, new(-Reach, -Reach), new(Reach, low.Y));
        Place(m_left, new(-Reach, low.Y), new(low.X, high.Y));
        Place(m_right, new(high.X, low.Y), new(Reach, high.Y));
        if (m_rim is not null)
            Place(m_rim, low, high);
    }

    public void Close() => Open(new(0, -Reach), default);

    private static void Place(Widget widget, Vector2 low, Vector2 high)
    {
        widget.Object.SetActive(high.X > low.X && high.Y > low.Y);
        widget.Object.LocalPosition = new((low + high) / 2, 0);
        widget.Size = high - low;
    }
}
