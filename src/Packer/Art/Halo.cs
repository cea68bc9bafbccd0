using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws a figure with a soft light around it, which lifts it off the scene behind. The light is blurred on a picture of a
/// quarter of the size, so that it costs next to nothing beside the figure itself.
/// </summary>
static class Halo
{
    const float Coarse = 0.25f;

    public static void Draw(SKCanvas canvas, SKPicture figure, SKMatrix place, SKSize size, float reach, SKColor colour)
    {
        var detail = canvas.TotalMatrix.ScaleX * Coarse;
        var info = VectorPainter.Info((int)MathF.Ceiling(size.Width * detail), (int)MathF.Ceiling(size.Height * detail));
        using var surface = SKSurface.Create(info);
        using (var blur = SKImageFilter.CreateBlur(reach * detail, reach * detail))
        using (var tint = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn))
        using (var paint = new SKPaint { ImageFilter = blur, ColorFilter = tint })
        {
            surface.Canvas.SaveLayer(paint);
            surface.Canvas.Scale(detail);
            surface.Canvas.Concat(place);
            surface.Canvas.DrawPicture(figure);
            surface.Canvas.Restore();
        }
        using var light = surface.Snapshot();
        canvas.DrawImage(light, new SKRect(0, 0, info.Width / detail, info.Height / detail), new SKSamplingOptions(SKCubicResampler.Mitchell));
        canvas.Save();
        canvas.Concat(place);
        canvas.DrawPicture(figure);
        canvas.Restore();
    }
}
