using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws SVG text into pixels at any scale. A sprite costs less than a millisecond, a whole figure some 20.
/// Safe to call from many threads, and the same text gives the same pixels every time.
/// </summary>
public static class VectorPainter
{
    /// <summary>The whole drawing, as large as its width and height say, times the scale.</summary>
    public static Pixels Paint(string svg, float scale = 1)
    {
        using var drawing = new Drawing(svg);
        var size = drawing.Size;
        return Paint((int)MathF.Ceiling(size.Width * scale - 0.01f), (int)MathF.Ceiling(size.Height * scale - 0.01f), canvas =>
        {
            canvas.Scale(scale);
            canvas.DrawPicture(drawing.Picture);
        });
    }

    /// <summary>A picture put together by hand, for instance from several drawings.</summary>
    internal static unsafe Pixels Paint(int width, int height, Action<SKCanvas> paint)
    {
        var pixels = Pixels.Empty(width, height);
        fixed (byte* target = pixels.Bytes)
        {
            using var surface = SKSurface.Create(Info(width, height), (nint)target, width * 4);
            paint(surface.Canvas);
            surface.Flush();
        }
        return pixels;
    }

    internal static SKImageInfo Info(int width, int height) =>
        new(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
}
