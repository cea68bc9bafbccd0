using SkiaSharp;

namespace K7.Packer.World.Pictures;

/// <summary>
/// Letters as at the game's great moments: a light tone above and gold below, in a dark edge and a cream one around it.
/// </summary>
internal static class GoldLetters
{
    public static readonly SKColor Above = new(0xfffffac8), Below = new(0xfff7a21c), Edge = new(0xff4a2736);

    /// <summary>How far the edges reach out of the letters, without their shadow.</summary>
    public static float Rim(float size) => 3 + size * 0.1f;

    /// <param name="letters">With their feet on y 0.</param>
    public static void Draw(SKCanvas canvas, SKPath letters, float size, SKColor above, SKColor below, SKColor edge)
    {
        using var shadow = SKImageFilter.CreateDropShadow(0, 3, 4, 4, new SKColor(0x80301020));
        using var line = new SKPaint
        {
            IsAntialias = true,
            IsStroke = true,
            StrokeWidth = Rim(size) * 2,
            StrokeJoin = SKStrokeJoin.Round,
            Color = new SKColor(0xfffff7ea),
            ImageFilter = shadow,
        };
        canvas.DrawPath(letters, line);
        (line.ImageFilter, line.StrokeWidth, line.Color) = (null, 4 + size * 0.1f, edge);
        canvas.DrawPath(letters, line);
        using var gold = SKShader.CreateLinearGradient(new(0, -size * 0.75f), new(0, 0), [above, below], SKShaderTileMode.Clamp);
        using var face = new SKPaint { IsAntialias = true, Shader = gold };
        canvas.DrawPath(letters, face);
    }
}
