using K7.Engine.Graphics;

namespace K7.Engine.Rendering;

/// <summary>What a drawable draws on, as one camera looks at it.</summary>
public readonly ref struct DrawContext(Canvas canvas, float pixelScale)
{
    public Canvas Canvas { get; } = canvas;

    /// <summary>Pixels on the real screen for one unit of the world, for what is sharpest when drawn at its true size.</summary>
    public float PixelScale { get; } = pixelScale;
}
