using System.Numerics;
using System.Runtime.InteropServices;
using K7.Engine.Graphics;

namespace K7.Engine.Text;

/// <summary>
/// A text with every glyph in its place. Coordinates are units, y up, from the centre of <see cref="Size"/>. At the first
/// drawing and whenever the window's scale changes it looks its glyphs up at their new size; other drawings only copy quads.
/// </summary>
public sealed class TextLayout
{
    private readonly record struct PlacedGlyph(Face Face, uint Glyph, int Character, float X, float Y, float Advance);

    private readonly record struct PlacedLine(int First, int End, int Character, float Left, float Baseline, float Middle);

    // A glyph's picture in units around the centre. The shades tell how far down the letters' gradient its edges lie.
    private readonly record struct GlyphQuad(
        float Left, float Bottom, float Right, float Top, Vector2 UvTopLeft, Vector2 UvBottomRight, int Character,
        float TopShade, float BottomShade);

    // Quads that follow each other with one sheet and one colour. Without a colour they take the text's own.
    private readonly record struct Stretch(Texture Sheet, int First, int End, Color? Color, bool IsEffect);

    /// <summary>From this size in pixels on, nobody sees the quarters of a pixel that small letters are placed by.</summary>
    private const float LargeType = 48;

    private readonly Font _font;
    private readonly MarkedText _text;
    private readonly TextFormat _format;
    private readonly FontFace _face;
    private readonly float _size;
    private readonly PlacedGlyph[] _glyphs;
    private readonly PlacedLine[] _lines;

    private readonly List<GlyphQuad> _quads = [];
    private readonly List<Stretch> _stretches = [];
    private float _preparedScale;
    private int _preparedGeneration;

    internal TextLayout(
        Font font, MarkedText text, TextFormat format, FontFace face, float size, List<ShapedGlyph> glyphs, List<TextLine> lines)
    {
        (_font, _text, _format, _face, _size) = (font, text, format, face, size);
        var scale = size / format.Size;
        var step = face.LineHeight * size + format.LineSpacing * scale;
        foreach (var line in lines)
            LineWidth = Math.Max(LineWidth, line.Width);
        var fixedWidth = format.Width > 0 && format.Overflow != TextOverflow.ResizeFreely;
        Size = new Vector2(fixedWidth ? format.Width : LineWidth, step * lines.Count - format.LineSpacing * scale);
        Characters = text.Text.Length - text.Text.AsSpan().Count('\n');

        // Line feeds have a place in the text but none on a line.
        _glyphs = new PlacedGlyph[glyphs.Count];
        for (var i = 0; i < _glyphs.Length; i++)
            _glyphs[i] = new PlacedGlyph(glyphs[i].Face, glyphs[i].Glyph, glyphs[i].Character, 0, 0, 0);
        _lines = new PlacedLine[lines.Count];
        for (var i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            var left = format.Align switch
            {
                TextAlign.Center => -line.Width / 2,
                TextAlign.Right => Size.X / 2 - line.Width,
                _ => -Size.X / 2,
            };
            var gap = format.Align == TextAlign.Justified ? GapIn(line, glyphs) : 0;
            var top = Size.Y / 2 - i * step;
            var baseline = top - face.Ascent * size;
            _lines[i] = new PlacedLine(
                line.First, line.End, line.First < glyphs.Count ? glyphs[line.First].Character : text.Text.Length,
                left, baseline, top - face.LineHeight * size / 2);
            for (var g = line.First; g < line.End; g++)
            {
                var glyph = glyphs[g];
                var advance = glyph.Advance * size + format.LetterSpacing * scale;
                if (char.IsWhiteSpace(text.Text[glyph.Character]))
                    advance += gap;
                _glyphs[g] = new PlacedGlyph(
                    glyph.Face, glyph.Glyph, glyph.Character,
                    left + glyph.OffsetX * size, baseline + glyph.OffsetY * size, advance);
                left += advance;
            }
        }
    }

    /// <summary>
    /// What the text takes: the format's width where it sets one (lines are aligned in it), else the longest line's; and
    /// the height of its lines.
    /// </summary>
    public Vector2 Size { get; }

    /// <summary>The longest line's width.</summary>
    public float LineWidth { get; }

    /// <summary>At least one, also for an empty text.</summary>
    public int Lines => _lines.Length;

    /// <summary>The type's size after <see cref="TextOverflow.ShrinkContent"/> did its work.</summary>
    public float TypeSize => _size;

    /// <summary>Characters that can be shown: markup and line feeds don't count.</summary>
    public int Characters { get; }

    /// <summary>How many of <see cref="Characters"/> are drawn, for text that appears letter by letter.</summary>
    public int VisibleCharacters { get; set; } = int.MaxValue;

    /// <summary>Draws the text. Allocates nothing once its glyphs have been drawn at this size.</summary>
    /// <param name="world">From the text's units to the canvas's space.</param>
    /// <param name="tint">
    /// The letters' colour, where no colour code sets one. Its opacity fades everything, the effect too.
    /// </param>
    /// <param name="pixelScale">
    /// Pixels for one unit, at which letters are drawn crisp. Keep it steady while the text zooms.
    /// </param>
    public void Draw(Canvas canvas, in Matrix4x4 world, Color tint, float pixelScale)
    {
        if (tint.A <= 0 || _glyphs.Length == 0 || pixelScale <= 0)
            return;
        if (pixelScale != _preparedScale || _font.Sheets.Generation != _preparedGeneration)
            Prepare(pixelScale);

        var right = new Vector3(world.M11, world.M12, world.M13);
        var up = new Vector3(world.M21, world.M22, world.M23);
        var center = new Vector3(world.M41, world.M42, world.M43);
        if (canvas.ShowsPixelForPixel(world, pixelScale))
        {
            var snapped = canvas.SnapToPixels(new Vector2(center.X, center.Y));
            center = new Vector3(snapped, center.Z);
        }

        var quads = CollectionsMarshal.AsSpan(_quads);
        foreach (ref readonly var stretch in CollectionsMarshal.AsSpan(_stretches))
        {
            var end = stretch.End;
            while (end > stretch.First && quads[end - 1].Character >= VisibleCharacters)
                end--;
            if (end == stretch.First)
                continue;
            var color = stretch.Color is not { } own ? tint
                : (stretch.IsEffect ? own : Ink.For(own, tint)).WithAlpha(own.A * tint.A);
            var vertices = canvas.Reserve(stretch.Sheet, null, end - stretch.First);
            var shaded = !stretch.IsEffect && (_format.GradientTop is not null || _format.GradientBottom is not null);
            var top = color.Premultiplied;
            var bottom = top;
            for (int i = stretch.First, v = 0; i < end; i++, v += 4)
            {
                ref readonly var quad = ref quads[i];
                if (shaded)
                    (top, bottom) =
                        ((color * Shade(quad.TopShade)).Premultiplied, (color * Shade(quad.BottomShade)).Premultiplied);
                var low = center + up * quad.Bottom;
                var high = center + up * quad.Top;
                var (from, to) = (right * quad.Left, right * quad.Right);
                vertices[v] = new Vertex(low + from, new Vector2(quad.UvTopLeft.X, quad.UvBottomRight.Y), bottom);
                vertices[v + 1] = new Vertex(high + from, quad.UvTopLeft, top);
                vertices[v + 2] = new Vertex(high + to, new Vector2(quad.UvBottomRight.X, quad.UvTopLeft.Y), top);
                vertices[v + 3] = new Vertex(low + to, quad.UvBottomRight, bottom);
            }
        }
    }

    /// <summary>What each blank of a line takes beyond its own width, so that the line fills the text's.</summary>
    private float GapIn(TextLine line, List<ShapedGlyph> glyphs)
    {
        if (line.End == glyphs.Count || _text.Text[glyphs[line.End].Character] == '\n')
            return 0;
        var end = line.End;
        while (end > line.First && IsBlank(end - 1))
            end--;
        var blanks = 0;
        for (var g = line.First; g < end; g++)
            blanks += IsBlank(g) ? 1 : 0;
        return blanks > 0 ? (Size.X - line.Width) / blanks : 0;

        bool IsBlank(int glyph) => char.IsWhiteSpace(_text.Text[glyphs[glyph].Character]);
    }

    private Color Shade(float down) =>
        Color.Lerp(_format.GradientTop ?? Color.White, _format.GradientBottom ?? Color.White, down);

    /// <summary>Finds all glyphs at the size that a unit has now: shadows first, then outlines, then the letters.</summary>
    private void Prepare(float pixelScale)
    {
        do
        {
            _preparedGeneration = _font.Sheets.Generation;
            _quads.Clear();
            _stretches.Clear();
            var outline = _format.Effect is TextEffect.Outline or TextEffect.OutlineShadow ? _format.EffectSize * pixelScale : 0;
            if (_format.Effect is TextEffect.Shadow or TextEffect.OutlineShadow)
                AddLayer(pixelScale, outline, _format.ShadowOffset, _format.EffectColor);
            if (outline > 0)
                AddLayer(pixelScale, outline, default, _format.EffectColor);
            if (_format.Effect is TextEffect.Lettering)
                AddLettering(pixelScale);
            else
                AddLayer(pixelScale, 0, default, null);
        }
        while (_preparedGeneration != _font.Sheets.Generation); // The sheets were full: what was found before is void.
        _preparedScale = pixelScale;
    }

    private void AddLettering(float pixelScale)
    {
        var (edge, pixelSize) = (_format.EffectColor, _size * pixelScale);
        AddLayer(pixelScale, pixelSize * 0.155f, new Vector2(0, _size * -0.07f), edge * new Color(0.42f, 0.42f, 0.55f, 1));
        AddLayer(pixelScale, pixelSize * 0.155f, default, new Color(1, 0.97f, 0.92f, edge.A));
        AddLayer(pixelScale, pixelSize * 0.1f, default, edge);
        AddLayer(pixelScale, pixelSize * 0.02f, default, null); // heavier than the boldest weight
    }

    /// <param name="effect">The colour of a layer behind the letters; nothing for the letters themselves.</param>
    private void AddLayer(float pixelScale, float outline, Vector2 offset, Color? effect)
    {
        var isEffect = effect is not null;
        var pixelSize = _size * pixelScale;
        var colors = _text.Colors;
        var nextColor = 0;
        Color? color = null;
        var lineFeeds = 0;
        var firstOfLayer = _quads.Count;
        foreach (ref readonly var line in _lines.AsSpan())
        {
            // A line's letters stand on whole pixels, else their feet blur.
            var baseline = MathF.Round(line.Baseline * pixelScale) + MathF.Round(offset.Y * pixelScale);
            for (var g = line.First; g < line.End; g++)
            {
                ref readonly var glyph = ref _glyphs[g];
                while (nextColor < colors.Length && colors[nextColor].From <= glyph.Character)
                    color = colors[nextColor++].Color;

                var x = (glyph.X + offset.X) * pixelScale;
                x = pixelSize < LargeType ? MathF.Round(x * 4) / 4 : MathF.Round(x);
                var whole = MathF.Floor(x);
                var picture = _font.Sheets.Find(glyph.Face, glyph.Glyph, pixelSize, outline, x - whole);
                if (picture.Sheet is null)
                    continue;
                var y = baseline + MathF.Round((glyph.Y - line.Baseline) * pixelScale);
                AddQuad(picture, whole + picture.Left, y - picture.Top, glyph.Character - lineFeeds, line.Baseline);
                AddToStretch(picture.Sheet, effect is { } behind ? behind.WithAlpha(behind.A * (color?.A ?? 1)) : color);
            }
            if (line.End < _glyphs.Length && _text.Text[_glyphs[line.End].Character] == '\n')
                lineFeeds++;
        }

        void AddQuad(in GlyphPicture picture, float left, float top, int character, float baseline)
        {
            var sheet = new Vector2(picture.Sheet!.Width, picture.Sheet.Height);
            var letterTop = baseline + _face.CapHeight * _size;
            var (high, low) = (top / pixelScale, (top - picture.Height) / pixelScale);
            _quads.Add(new GlyphQuad(
                left / pixelScale, low, (left + picture.Width) / pixelScale, high,
                new Vector2(picture.X, picture.Y) / sheet,
                new Vector2(picture.X + picture.Width, picture.Y + picture.Height) / sheet,
                character, ShadeAt(high), ShadeAt(low)));

            float ShadeAt(float y) => Math.Clamp((letterTop - y) / (_face.CapHeight * _size), 0, 1);
        }

        void AddToStretch(Texture sheet, Color? stretchColor)
        {
            var last = _stretches.Count - 1;
            if (last >= 0 && _stretches[last] is var s && s.Sheet == sheet && s.Color == stretchColor
                && s.First >= firstOfLayer)
                _stretches[last] = s with { End = _quads.Count };
            else
                _stretches.Add(new Stretch(sheet, _quads.Count - 1, _quads.Count, stretchColor, isEffect));
        }
    }

    /// <summary>The caret's middle before the character at this index of the text, or at its end.</summary>
    public Vector2 CaretAt(int index)
    {
        var character = _text.FromSource(index);
        var line = _lines.Length - 1;
        while (line > 0 && _lines[line].Character > character)
            line--;
        ref readonly var l = ref _lines[line];
        var x = l.Left;
        for (var g = l.First; g < l.End && _glyphs[g].Character < character; g++)
            x = _glyphs[g].X + _glyphs[g].Advance;
        return new Vector2(x, l.Middle);
    }

    /// <summary>The index of the text's character nearest to a point, for a tap into a text field.</summary>
    public int IndexAt(Vector2 point)
    {
        var line = 0;
        while (line < _lines.Length - 1 && point.Y < (_lines[line].Middle + _lines[line + 1].Middle) / 2)
            line++;
        ref readonly var l = ref _lines[line];
        for (var g = l.First; g < l.End; g++)
            if (point.X < _glyphs[g].X + _glyphs[g].Advance / 2)
                return _text.ToSource(_glyphs[g].Character);
        return _text.ToSource(l.End < _glyphs.Length ? _glyphs[l.End].Character : _text.Text.Length);
    }
}
