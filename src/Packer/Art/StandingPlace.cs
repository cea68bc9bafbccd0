using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Where a figure stands in a picture: the middle of the head in units, the size, and by how many degrees all is turned around
/// it.
/// </summary>
public readonly record struct StandingPlace(float X, float Y, float Scale, float Turn = 0, bool Mirrored = false)
{
    /// <summary>What the eyes and the mouth take of the picture, however the head is turned.</summary>
    public SKRect Face => new(X - 72 * Scale, Y - 20 * Scale, X + 72 * Scale, Y + 96 * Scale);
}
