using K7.Packer.Fonts;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Letters as outlines, from the bold face of the game's own font, so that pictures with words look the same on every
/// machine. Reading the font costs a few milliseconds, once.
/// </summary>
internal static class Lettering
{
    private static readonly SKTypeface Face =
        SKTypeface.FromData(SKData.CreateCopy(InterFont.Load().First(face => face.Weight == 700).File));

    /// <summary>The outline of a line of text that starts at x = 0 on the base line, and its width.</summary>
    public static (SKPath Path, float Width) Outline(string text, float size, float spacing)
    {
        using var font = new SKFont(Face, size) { Subpixel = true, Hinting = SKFontHinting.None };
        var outline = new SKPathBuilder();
        var x = 0f;
        foreach (var letter in text)
        {
            using var glyph = font.GetTextPath(letter.ToString(), new SKPoint(x, 0));
            outline.AddPath(glyph);
            x += font.MeasureText(letter.ToString()) + spacing;
        }
        return (outline.Detach(), x - spacing);
    }

    public static float Width(string text, float size)
    {
        using var font = new SKFont(Face, size) { Subpixel = true, Hinting = SKFontHinting.None };
        return text.Sum(letter => font.MeasureText(letter.ToString()));
    }
}
