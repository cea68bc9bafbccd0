using System.Reflection;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Letters as outlines, from the bold face of the game's own font, so that pictures with words look the same on every
/// machine. Reading the font costs a few milliseconds, once.
/// </summary>
internal static class Lettering
{
    private static readonly SKTypeface Face = LoadFace();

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

    /// <summary>
    /// The font's package keeps its files in one resource: an index of names, offsets and sizes, then the files.
    /// </summary>
    private static SKTypeface LoadFace()
    {
        using var resource = Assembly.Load("Avalonia.Fonts.Inter").GetManifestResourceStream("!AvaloniaResources")
            ?? throw new InvalidDataException("The font package has no font.");
        using var reader = new BinaryReader(resource);
        var start = reader.ReadInt32() + 4;
        reader.ReadInt32();
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var (name, offset, size) = (reader.ReadString(), reader.ReadInt32(), reader.ReadInt32());
            if (!name.EndsWith("Inter-Bold.ttf", StringComparison.Ordinal))
                continue;
            resource.Position = start + offset;
            using var file = SKData.CreateCopy(reader.ReadBytes(size));
            return SKTypeface.FromData(file);
        }
        throw new InvalidDataException("The font package has no bold face.");
    }
}
