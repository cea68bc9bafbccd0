using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Turns a head that is drawn from the front, in degrees: to the right and up. Every point lies on a ball; those in front
/// move with the turn and those behind against it.
/// </summary>
internal readonly record struct HeadTurn(float Right, float Up)
{
    private const float Radius = 98;

    /// <summary>
    /// The movement of a layer; depth is 1 on the face, a little more for the fringe, and below 0 behind the head.
    /// </summary>
    public Bend Layer(float depth)
    {
        var (sinX, cosX) = MathF.SinCos(Right * MathF.PI / 180);
        var (sinY, cosY) = MathF.SinCos(Up * MathF.PI / 180);
        return p =>
        {
            var across = MathF.Sqrt(MathF.Max(0, 1 - p.X * p.X / (Radius * Radius * 1.1f)));
            var along = MathF.Sqrt(MathF.Max(0.2f, 1 - (p.Y + 10) * (p.Y + 10) / (155f * 155f)));
            var z = depth * Radius * across * along;
            return new SKPoint(p.X * cosX + z * sinX, p.Y * cosY - z * sinY);
        };
    }
}
