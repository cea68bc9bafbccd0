using K7.Engine.Graphics;
using SkiaSharp;

namespace K7.Play;

/// <summary>Lays pictures of the game side by side at half their size, each above its caption.</summary>
public static class ContactSheet
{
    private const int Width = 568, Height = 320, CaptionHeight = 22, Gap = 4;

    /// <summary>The picture at the size that it has on a sheet.</summary>
    public static PixelImage Shrink(PixelImage picture)
    {
        var scale = Math.Min((float)Width / picture.Width, (float)Height / picture.Height);
        var place = SKRect.Create(picture.Width * scale, picture.Height * scale);
        return Paint(Width, Height, canvas => Draw(canvas, picture, place));
    }

    public static PixelImage Of(IReadOnlyList<(string Caption, PixelImage Picture)> pictures, int columns)
    {
        columns = Math.Min(columns, pictures.Count);
        var rows = (pictures.Count + columns - 1) / columns;
        return Paint(columns * (Width + Gap) - Gap, rows * (Height + CaptionHeight), canvas =>
        {
            using var font = new SKFont(SKTypeface.Default, 15);
            using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
            foreach (var (i, (caption, picture)) in pictures.Index())
            {
                var place = SKRect.Create(i % columns * (Width + Gap), i / columns * (Height + CaptionHeight), Width, Height);
                Draw(canvas, picture, place);
                canvas.DrawText(caption, place.Left + Gap, place.Bottom + 16, SKTextAlign.Left, font, ink);
            }
        });
    }

    private static PixelImage Paint(int width, int height, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(Format(width, height));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new SKColor(24, 20, 28));
        paint(canvas);
        return new PixelImage(width, height, bitmap.Bytes);
    }

    private static void Draw(SKCanvas canvas, PixelImage picture, SKRect place)
    {
        using var image = SKImage.FromPixelCopy(Format(picture.Width, picture.Height), picture.Rgba);
        canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    private static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
}
