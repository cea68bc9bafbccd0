using SkiaSharp;

namespace K7.Engine.Text;

/// <summary>One set of glyph shapes. All its measures are for type of size 1, so that one result serves every size.</summary>
internal abstract class Face
{
    /// <summary>Appends the glyphs of a piece of text that starts at this index of the whole.</summary>
    public abstract void Shape(ReadOnlySpan<char> text, int start, List<ShapedGlyph> glyphs);

    /// <summary>
    /// The glyph's outline at this size in pixels, y down from the baseline; none when there is nothing to see.
    /// </summary>
    public abstract SKPath? Outline(uint glyph, float pixelSize);
}
