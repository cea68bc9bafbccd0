using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// The light in which a figure stands: the colours that lie on it above and below (or from the lit side to the other), the light
/// along its edge, and the soft shade around it, which lifts it off the scene behind. A figure is painted once; the rest is done
/// with that picture and costs some milliseconds.
/// </summary>
internal sealed record FigureLight(
    SKColor Above, SKColor Below, SKColor Edge, bool FromRight, SKColor Around, bool Across = false)
{
    /// <summary>Light has no sharp edges, so it is made on a smaller picture.</summary>
    private const float Coarse = 0.5f;

    /// <summary>The rows are in content/art/scenes/lights.txt.</summary>
    public static Dictionary<string, FigureLight> Read(string text) => Rows.Read(text, row =>
        new FigureLight(SKColor.Parse(row[1]), SKColor.Parse(row[2]), Through(row[3]), row[4] == "right", Through(row[5]),
            row is [.., "across"]));

    /// <summary>"#ffcf8a/0.4" is a colour of which less than half is left.</summary>
    private static SKColor Through(string word)
    {
        var parts = word.Split('/');
        return SKColor.Parse(parts[0]).WithAlpha((byte)(Rows.Number(parts[1]) * 255));
    }

    /// <param name="place">From the figure's picture to the canvas, which may only be scaled.</param>
    /// <param name="size">Of the canvas, in units.</param>
    /// <param name="scale">Of the figure, for the width of the lights.</param>
    public void Draw(SKCanvas canvas, SKPicture figure, SKMatrix place, SKSize size, float scale)
    {
        var detail = canvas.TotalMatrix.ScaleX;
        var (width, height) = (size.Width * detail, size.Height * detail);
        // What the canvas cuts off has no edge there, so a little more is painted than it shows.
        var margin = 18 * scale;
        var part = PartOf(SKRect.Inflate(SKRect.Create(width, height), margin * detail, margin * detail),
            SKMatrix.CreateScale(detail, detail).MapRect(SKRect.Inflate(place.MapRect(figure.CullRect), margin, margin)));
        if (part.IsEmpty)
            return;
        using var surface = SKSurface.Create(VectorPainter.Info(part.Width, part.Height));
        surface.Canvas.Translate(-part.Left, -part.Top);
        using (new SKAutoCanvasRestore(surface.Canvas))
        {
            surface.Canvas.Scale(detail);
            surface.Canvas.Concat(place);
            surface.Canvas.DrawPicture(figure);
        }
        using var shape = Smaller(surface);
        var (from, to) = !Across ? (new SKPoint(0, height * 0.25f), new SKPoint(0, height))
            : FromRight ? (new(width * 0.72f, 0), new(width * 0.2f, height * 0.3f))
            : (new(width * 0.28f, 0), new(width * 0.8f, height * 0.3f));
        using (var shader = SKShader.CreateLinearGradient(from, to, [Above, Below], SKShaderTileMode.Clamp))
        using (var shade = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Modulate })
            surface.Canvas.DrawPaint(shade);
        using (var rim = Rim(shape, 12 * scale * detail * Coarse))
        using (var shine = new SKPaint { BlendMode = SKBlendMode.Overlay })
            surface.Canvas.DrawImage(rim, part, Soft, shine);
        canvas.Save();
        canvas.ResetMatrix();
        using (var halo = Halo(shape, 6 * scale * detail * Coarse))
            canvas.DrawImage(halo, part, Soft);
        canvas.DrawSurface(surface, part.Left, part.Top);
        canvas.Restore();
    }

    /// <summary>Where on the canvas the figure is, with the light around it, in pixels; even ones, which can be halved.</summary>
    private static SKRectI PartOf(SKRect canvas, SKRect figure)
    {
        var part = SKRect.Intersect(canvas, figure);
        return part.IsEmpty ? SKRectI.Empty : new SKRectI((int)MathF.Floor(part.Left / 2) * 2, (int)MathF.Floor(part.Top / 2) * 2,
            (int)MathF.Ceiling(part.Right / 2) * 2, (int)MathF.Ceiling(part.Bottom / 2) * 2);
    }

    private static SKSamplingOptions Soft => new(SKFilterMode.Linear);

    private static SKImage Smaller(SKSurface figure)
    {
        using var image = figure.Snapshot();
        return Painted((int)(image.Width * Coarse), (int)(image.Height * Coarse), canvas =>
            canvas.DrawImage(image, SKRect.Create(image.Width * Coarse, image.Height * Coarse), Soft));
    }

    private static SKImage Painted(int width, int height, Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(VectorPainter.Info(width, height));
        paint(surface.Canvas);
        return surface.Snapshot();
    }

    private SKImage Halo(SKImage shape, float reach) => Painted(shape.Width, shape.Height, canvas =>
    {
        using var blur = SKImageFilter.CreateBlur(reach, reach);
        using var tint = SKColorFilter.CreateBlendMode(Around, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ImageFilter = blur, ColorFilter = tint };
        canvas.DrawImage(shape, 0, 0, SKSamplingOptions.Default, paint);
    });

    /// <summary>
    /// Light falls on what isn't hidden behind the figure itself, seen from where the light is. Lines stay dark in it.
    /// </summary>
    private SKImage Rim(SKImage shape, float width) => Painted(shape.Width, shape.Height, canvas =>
    {
        using var blur = SKImageFilter.CreateBlur(width * 0.3f, width * 0.3f);
        using var keep = new SKPaint { BlendMode = SKBlendMode.DstIn };
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = blur };
        canvas.DrawColor(Edge);
        canvas.DrawImage(shape, 0, 0, SKSamplingOptions.Default, keep);
        // Between two pixels it would take three times as long.
        canvas.DrawImage(shape, MathF.Round(FromRight ? -width : width), MathF.Round(width * 0.55f), SKSamplingOptions.Default, cut);
    });
}
