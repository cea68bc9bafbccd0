using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// The light in which a figure stands: the colours that lie on it above and below, the light along its edge, and a soft one
/// around it, which lifts it off the scene behind. A figure is painted once; the rest is done with that picture and costs some
/// milliseconds.
/// </summary>
sealed record FigureLight(SKColor Above, SKColor Below, SKColor Edge, bool FromRight, SKColor Around)
{
    /// <summary>The soft light is blurred on a smaller picture.</summary>
    const float Coarse = 0.25f;

    /// <summary>The rows are in content/art/scenes/lights.txt.</summary>
    public static Dictionary<string, FigureLight> Read(string text) => Rows.Read(text, row =>
    {
        var edge = row[3].Split('/');
        return new FigureLight(SKColor.Parse(row[1]), SKColor.Parse(row[2]),
            SKColor.Parse(edge[0]).WithAlpha((byte)(Rows.Number(edge[1]) * 255)), row[4] == "right", new SKColor(0xb0fff3dc));
    });

    /// <param name="place">From the figure's picture to the canvas, which may only be scaled.</param>
    /// <param name="size">Of the canvas, in units.</param>
    /// <param name="scale">Of the figure, for the width of the lights.</param>
    public void Draw(SKCanvas canvas, SKPicture figure, SKMatrix place, SKSize size, float scale)
    {
        var detail = canvas.TotalMatrix.ScaleX;
        var info = VectorPainter.Info((int)MathF.Ceiling(size.Width * detail), (int)MathF.Ceiling(size.Height * detail));
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(detail);
        surface.Canvas.Concat(place);
        surface.Canvas.DrawPicture(figure);
        using var image = surface.Snapshot();
        canvas.Save();
        canvas.Scale(1 / detail);
        Surround(canvas, image, 6 * scale * detail);
        canvas.SaveLayer();
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
        using (var shader = SKShader.CreateLinearGradient(new(0, info.Height * 0.25f), new(0, info.Height), [Above, Below], SKShaderTileMode.Clamp))
        using (var shade = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Multiply })
            canvas.DrawPaint(shade);
        Rim(canvas, image, 7 * scale * detail);
        using (var cut = new SKPaint { BlendMode = SKBlendMode.DstIn })
            canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, cut);
        canvas.Restore();
        canvas.Restore();
    }

    void Surround(SKCanvas canvas, SKImage image, float reach)
    {
        var info = VectorPainter.Info((int)MathF.Ceiling(image.Width * Coarse), (int)MathF.Ceiling(image.Height * Coarse));
        using var surface = SKSurface.Create(info);
        using (var blur = SKImageFilter.CreateBlur(reach * Coarse, reach * Coarse))
        using (var tint = SKColorFilter.CreateBlendMode(Around, SKBlendMode.SrcIn))
        using (var paint = new SKPaint { ImageFilter = blur, ColorFilter = tint })
            surface.Canvas.DrawImage(image, new SKRect(0, 0, info.Width, info.Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest), paint);
        using var light = surface.Snapshot();
        canvas.DrawImage(light, new SKRect(0, 0, image.Width, image.Height), new SKSamplingOptions(SKCubicResampler.Mitchell));
    }

    /// <summary>Light falls on what isn't hidden behind the figure itself, seen from where the light is.</summary>
    void Rim(SKCanvas canvas, SKImage image, float width)
    {
        using var add = new SKPaint { BlendMode = SKBlendMode.Screen };
        using var blur = SKImageFilter.CreateBlur(width * 0.22f, width * 0.22f);
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = blur };
        canvas.SaveLayer(add);
        canvas.DrawColor(Edge);
        canvas.DrawImage(image, FromRight ? -width : width, width * 0.55f, SKSamplingOptions.Default, cut);
        canvas.Restore();
    }
}
