namespace K7.Game;

/// <summary>The row of seats along the foot of a list. It shows only where the last item leaves it room.</summary>
public sealed class EmptySeats : Component
{
    private const float FadeWay = 12;
    private static readonly Vector2 Seat = new(88, 92);

    [Authored] private UIScrollViewCameraBase m_list = null!;

    protected override void LateTick()
    {
        GetComponent<Sprite>()!.Size = Seat with { X = Seat.X * MathF.Floor(m_list.WindowSize.X / Seat.X) };
        Object.Alpha = Math.Clamp(1 + (m_list.RoomBelow - Seat.Y) / FadeWay, 0, 1);
    }
}
