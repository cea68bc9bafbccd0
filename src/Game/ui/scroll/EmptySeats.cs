namespace K7.Game;

/// <summary>The row of seats along the foot of a list. It shows only below a few items that leave it room.</summary>
public sealed class EmptySeats : Component
{
    private static readonly Vector2 Seat = new(88, 92);

    [Authored] private UIScrollViewCamera m_list = null!;

    protected override void LateTick()
    {
        var seats = GetComponent<Sprite>()!;
        var (window, taken) = (m_list.WindowSize, m_list.ContentHeight);
        seats.Enabled = taken > 0 && window.Y - taken >= Seat.Y;
        seats.Size = Seat with { X = Seat.X * MathF.Floor(window.X / Seat.X) };
    }
}
