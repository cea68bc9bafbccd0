namespace K7.Game;

/// <summary>
/// The row of seats along the foot of a list, or the drape along its head. It shows only where the items leave it room.
/// </summary>
public sealed class EmptyRow : Component
{
    private const float FadeWay = 12;

    [Authored] private UIScrollViewCameraBase m_list = null!;
    [Authored] private Vector2 m_tile;
    [Authored] private bool m_isAbove;

    /// <summary>How far it may reach beyond the list's sides, both together.</summary>
    [Authored] private float m_overhang;

    protected override void LateTick()
    {
        var count = MathF.Floor((m_list.WindowSize.X + m_overhang) / m_tile.X);
        GetComponent<Sprite>()!.Size = m_tile with { X = m_tile.X * count };
        Object.Alpha = Math.Clamp(1 + ((m_isAbove ? m_list.RoomAbove : m_list.RoomBelow) - m_tile.Y) / FadeWay, 0, 1);
    }
}
