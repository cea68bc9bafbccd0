using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Turns a head that is drawn from the front, in degrees: to the right and up. Every point lies on a ball; those in front
/// move with the turn and those behind against it.
/// </summary>
internal readonly record struct HeadTurn(float Right, float Up)
{
    private const float Radius = 98, Square = Radius * Radius * 1.1f;

    /// <summary>
    /// Whether one sees the back of the head on one side, while on the other what hangs beside the face is behind it.
    /// </summary>
    public bool IsFar => MathF.Abs(Right) > 30;

    /// <summary>
    /// The movement of a layer; depth is 1 on the face, a little more for the fringe, and below 0 behind the head.
    /// </summary>
    public Bend Layer(float depth)
    {
        var turn = this;
        return p => turn.Turned(p, depth);
    }

    /// <summary>
    /// The movement of the face's edge. That of a head turned far reaches as far as what is on the face, and back to the ear.
    /// </summary>
    public Bend Face
    {
        get
        {
            var turn = this;
            return p => turn.Turned(p, turn.IsFar ? Math.Clamp(1 + p.X * MathF.Sign(turn.Right) / 80, 0, 1) : 0.55f);
        }
    }

    /// <summary>The movement of a hat. It goes round the whole head, and looks as broad from every side.</summary>
    public Bend Hat(float depth)
    {
        var turn = this;
        return p =>
        {
            var middle = MathF.Max(0, 1 - p.X * p.X / Square);
            var shift = Radius * MathF.Sin(turn.Right * MathF.PI / 180) * (0.2f + 0.8f * depth * middle);
            return new SKPoint(p.X + shift, turn.Turned(p, depth).Y);
        };
    }

    /// <summary>Whether a place beside the face is hidden by it.</summary>
    public bool Hides(SKPoint p) => IsFar && p.X * MathF.Sign(Right) > Edge(1, 1) * 0.88f;

    /// <summary>Whether the ear on this side is behind the face, with what hangs from it.</summary>
    public bool HidesEar(SKPoint p) => p.X * MathF.Sign(Right) > 0 && MathF.Abs(Right) > 5;

    /// <summary>How broad something looks at a place of the fringe: narrow where the ball turns away from us.</summary>
    public float Breadth(SKPoint p) =>
        Math.Clamp((Turned(new(p.X + 4, p.Y), 1).X - Turned(new(p.X - 4, p.Y), 1).X) / 8, 0.15f, 1);

    private SKPoint Turned(SKPoint p, float depth)
    {
        var (sinX, cosX) = MathF.SinCos(Right * MathF.PI / 180);
        var (sinY, cosY) = MathF.SinCos(Up * MathF.PI / 180);
        var along = MathF.Sqrt(MathF.Max(0.2f, 1 - (p.Y + 10) * (p.Y + 10) / (155f * 155f)));
        var (x, off) = (p.X, 0f);
        if (IsFar && depth != 0)
        {
            // Nothing comes back from behind the ball's edge; what stands off the ball stands off there.
            var (side, edge) = (MathF.Sign(sinX * depth), Edge(depth, along));
            (x, off) = (MathF.Min(x * side, edge) * side, MathF.Max(0, x * side - MathF.Sqrt(Square)) * side);
        }
        var z = depth * Radius * along * MathF.Sqrt(MathF.Max(0, 1 - x * x / Square));
        return new SKPoint(x * cosX + z * sinX + off * cosX, p.Y * cosY - z * sinY);
    }

    /// <summary>How far from the middle the last point lies that one sees of a layer.</summary>
    private float Edge(float depth, float along)
    {
        var (sin, cos) = MathF.SinCos(Right * MathF.PI / 180);
        var near = depth * Radius * along * sin;
        return Square * cos / MathF.Sqrt(Square * cos * cos + near * near);
    }
}
