using K7.Packer.Art;
using SkiaSharp;

namespace K7.Packer.World.Pictures;

/// <summary>Draws banners and the pictures of the album. One costs some 200 ms.</summary>
public sealed class PosterPainter(ArtFolder folder)
{
    // A banner in units, with two pixels each.
    private const int Width = 512, Height = 228, PixelsPerUnit = 2;

    private const float LetterSize = 33, LineHeight = 37, TitleWidth = 262;

    private readonly PosterArt _art = new(folder);

    /// <summary>The whole place, with the cast side by side.</summary>
    public Pixels Scene(Poster poster, float scale) => Group(poster, SceneArt.Width / 2, 190, 340, 0.62f, scale);

    /// <summary>A broad strip of the place: the title at the left, the cast at the right.</summary>
    public Pixels Banner(Poster poster)
    {
        const float scale = Width * PixelsPerUnit / SceneArt.Width;
        var scene = Group(poster, 852, poster.Cast.Count > 2 ? 172 : 215, 300, 0.56f, scale);
        return VectorPainter.Paint(Width * PixelsPerUnit, Height * PixelsPerUnit, canvas =>
        {
            using var picture = SKImage.FromPixelCopy(new SKImageInfo(scene.Width, scene.Height, SKColorType.Rgba8888,
                SKAlphaType.Opaque), scene.Rgba);
            canvas.DrawImage(picture, 0, (Height * PixelsPerUnit - scene.Height) * 0.62f, SKSamplingOptions.Default);
            canvas.Scale(PixelsPerUnit);
            using var shade = new SKPaint
            {
                Shader = SKShader.CreateLinearGradient(new(0, 0), new(Width * 0.7f, 0),
                    [new SKColor(0xc05b1f36), new SKColor(0x005b1f36)], SKShaderTileMode.Clamp),
            };
            canvas.DrawRect(0, 0, Width, Height, shade);
            Letter(canvas, Lines(poster.Title));
        });
    }

    private Pixels Group(Poster poster, float middle, float gap, float head, float size, float scale)
    {
        var first = middle - gap * (poster.Cast.Count - 1) / 2;
        return _art.Group(poster.Place, poster.Time, poster.Season,
            [.. poster.Cast.Select((member, i) => new GroupMember(member, first + gap * i, head, size))], scale);
    }

    private static void Letter(SKCanvas canvas, List<string> lines)
    {
        using var edge = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 8,
            StrokeJoin = SKStrokeJoin.Round, Color = new(0xff5b1f36) };
        using var face = new SKPaint { IsAntialias = true, Color = new(0xfffff7ea) };
        var y = (Height - LineHeight * lines.Count) / 2 + LetterSize * 0.82f;
        foreach (var line in lines)
        {
            using var letters = Lettering.Outline(line, LetterSize, 0).Path;
            canvas.Save();
            canvas.Translate(24, y);
            canvas.DrawPath(letters, edge);
            canvas.DrawPath(letters, face);
            canvas.Restore();
            y += LineHeight;
        }
    }

    private static List<string> Lines(string title)
    {
        var lines = new List<string>();
        foreach (var word in title.Split(' '))
            if (lines.Count > 0 && Lettering.Outline($"{lines[^1]} {word}", LetterSize, 0).Width <= TitleWidth)
                lines[^1] += $" {word}";
            else
                lines.Add(word);
        return lines;
    }
}
