using HarfBuzzSharp;
using SkiaSharp;

namespace K7.Engine.Text;

/// <summary>A font file: one library finds the right glyphs and their distances, the other knows their shapes.</summary>
internal sealed class FontFace : Face, IDisposable
{
    private readonly SKData _file;
    private readonly SKTypeface _typeface;
    private readonly SKFont _outlines;
    private readonly Blob _blob;
    private readonly HarfBuzzSharp.Face _face;
    private readonly HarfBuzzSharp.Font _font;
    private readonly HarfBuzzSharp.Buffer _buffer = new();
    private readonly float _unit;

    public FontFace(int weight, byte[] file) : this(weight, SKData.CreateCopy(file)) { }

    private FontFace(int weight, SKData file) : this(weight, SKTypeface.FromData(file), file, 0) { }

    private FontFace(int weight, SKTypeface? typeface, SKData file, int index)
    {
        _typeface = typeface ?? throw new InvalidDataException("The file is no font.");
        (Weight, _file) = (weight, file);
        _blob = new Blob(file.Data, (int)file.Size, MemoryMode.ReadOnly);
        _face = new HarfBuzzSharp.Face(_blob, index);
        _unit = 1f / _face.UnitsPerEm;
        _font = new HarfBuzzSharp.Font(_face);
        _font.SetScale(_face.UnitsPerEm, _face.UnitsPerEm);
        _font.SetFunctionsOpenType();

        _outlines = new SKFont(_typeface, 1) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
        using var measured = new SKFont(_typeface, 1000);
        var metrics = measured.Metrics;
        (Ascent, Descent, CapHeight) = (-metrics.Ascent / 1000, metrics.Descent / 1000, metrics.CapHeight / 1000);
    }

    public int Weight { get; }

    /// <summary>From the baseline up to a line's top and down to its bottom, and up to the top of a capital.</summary>
    public float Ascent { get; }
    public float Descent { get; }
    public float CapHeight { get; }

    /// <summary>From one baseline to the next.</summary>
    public float LineHeight => Ascent + Descent;

    public bool Has(int codePoint) => _outlines.ContainsGlyph(codePoint);

    /// <summary>The system's font for a character that ours lack; none when the system lacks it too.</summary>
    public static FontFace? FromSystem(int codePoint, int weight)
    {
        var style = new SKFontStyle(weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        if (SKFontManager.Default.MatchCharacter(null, style, ["ja"], codePoint) is not { } typeface)
            return null;
        using var stream = typeface.OpenStream(out var index);
        return new FontFace(weight, typeface, SKData.Create(stream), index);
    }

    public override void Shape(ReadOnlySpan<char> text, int start, List<ShapedGlyph> glyphs)
    {
        _buffer.ClearContents();
        _buffer.AddUtf16(text);
        _buffer.GuessSegmentProperties();
        _buffer.Direction = Direction.LeftToRight;
        _font.Shape(_buffer);
        var infos = _buffer.GetGlyphInfoSpan();
        var positions = _buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
            glyphs.Add(new ShapedGlyph(this, infos[i].Codepoint, start + (int)infos[i].Cluster,
                positions[i].XAdvance * _unit, positions[i].XOffset * _unit, positions[i].YOffset * _unit));
    }

    public override SKPath? Outline(uint glyph, float pixelSize)
    {
        _outlines.Size = pixelSize;
        return _outlines.GetGlyphPath((ushort)glyph) is { IsEmpty: false } path ? path : null;
    }

    public void Dispose()
    {
        _outlines.Dispose();
        _buffer.Dispose();
        _font.Dispose();
        _face.Dispose();
        _blob.Dispose();
        _typeface.Dispose();
        _file.Dispose();
    }
}
