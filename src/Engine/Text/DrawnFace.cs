using SkiaSharp;

namespace K7.Engine.Text;

/// <summary>
/// The last resort: brackets and marks of Japanese text that the game's own texts use, drawn here for machines without a
/// Japanese font, and a box for every other character. A glyph is its own code point, and all are as wide as they are high.
/// </summary>
internal sealed class DrawnFace : Face
{
    // In a square of 100 by 100 whose top left corner is the character's; the baseline lies at 88.
    private const float Square = 100, Baseline = 88;

    private static readonly Dictionary<char, string> s_outlines = new()
    {
        ['「'] = "M62 4H94V12H70V68H62Z",
        ['」'] = "M38 96H6V88H30V32H38Z",
        ['『'] = "M56 4H94V22H74V72H56ZM62 10V66H68V16H88V10Z",
        ['』'] = "M44 96H6V78H26V28H44ZM38 90V34H32V84H12V90Z",
        ['【'] = "M60 4H96Q74 24 74 50Q74 76 96 96H60Z",
        ['】'] = "M40 4H4Q26 24 26 50Q26 76 4 96H40Z",
        ['〈'] = "M88 4L94 8L72 50L94 92L88 96L63 50Z",
        ['〉'] = "M12 4L6 8L28 50L6 92L12 96L37 50Z",
        ['《'] = "M70 4L76 8L54 50L76 92L70 96L45 50ZM90 4L96 8L74 50L96 92L90 96L65 50Z",
        ['》'] = "M30 4L24 8L46 50L24 92L30 96L55 50ZM10 4L4 8L26 50L4 92L10 96L35 50Z",
        ['・'] = "M50 41A9 9 0 1 0 50 59A9 9 0 1 0 50 41Z",
        ['、'] = "M8 74L15 69L33 90L25 96Z",
        ['。'] = "M20 68A13 13 0 1 0 20 94A13 13 0 1 0 20 68ZM20 75A6 6 0 1 1 20 87A6 6 0 1 1 20 75Z",
        ['ー'] = "M10 45H90V54H10Z",
        ['〜'] = "M8 54Q28 32 50 47Q72 62 92 40V50Q72 72 50 57Q28 42 8 64Z",
    };

    private const string Box = "M10 8H90V92H10ZM17 15V85H83V15Z";

    public override void Shape(ReadOnlySpan<char> text, int start, List<ShapedGlyph> glyphs)
    {
        var index = start;
        foreach (var rune in text.EnumerateRunes())
        {
            glyphs.Add(new ShapedGlyph(this, (uint)rune.Value, index, 1, 0, 0));
            index += rune.Utf16SequenceLength;
        }
    }

    public override SKPath? Outline(uint glyph, float pixelSize)
    {
        if (glyph == ' ' || glyph == '\u3000')
            return null;
        var outline = SKPath.ParseSvgPathData(glyph <= char.MaxValue ? s_outlines.GetValueOrDefault((char)glyph, Box) : Box);
        outline.FillType = SKPathFillType.EvenOdd;
        var scale = pixelSize / Square;
        outline.Transform(SKMatrix.CreateScaleTranslation(scale, scale, 0, -Baseline * scale));
        return outline;
    }
}
