using SkiaSharp;
using Svg.Skia;

namespace K7.Packer.Art;

/// <summary>
/// Draws SVG text into pixels at any scale. A sprite costs about a millisecond, a whole card some 50; most of it is
/// reading the text. Safe to call from many threads, and the same text gives the same pixels every time.
/// </summary>
public static class VectorPainter
{
    /// <summary>The whole drawing, as large as its width and height say, times the scale.</summary>
    public static Pixels Paint(string svg, float scale = 1)
    {
        using var drawing = new SKSvg();
        var picture = drawing.FromSvg(svg) ?? throw new InvalidDataException("An SVG text without a drawing.");
        var size = picture.CullRect.Size;
        return Paint(picture, new SKRect(0, 0, size.Width, size.Height), scale);
    }

    /// <summary>One part of a drawing, so that a figure read once serves for several pictures.</summary>
    public static unsafe Pixels Paint(SKPicture drawing, SKRect part, float scale)
    {
        var pixels = Pixels.Empty((int)MathF.Ceiling(part.Width * scale - 0.01f), (int)MathF.Ceiling(part.Height * scale - 0.01f));
        fixed (byte* target = pixels.Rgba)
        {
            using var surface = SKSurface.Create(Info(pixels.Width, pixels.Height), (nint)target, pixels.Width * 4);
            surface.Canvas.Scale(scale);
            surface.Canvas.Translate(-part.Left, -part.Top);
            surface.Canvas.DrawPicture(drawing);
            surface.Flush();
        }
        return pixels;
    }

    internal static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
}
