using System.Globalization;
using System.Text;
using K7.Engine.Platform;
using SkiaSharp;

namespace K7.Engine.Text;

/// <summary>
/// The game's typeface in its weights. Glyphs that it lacks come from the system's fonts, else the engine draws a few marks
/// and a box for the rest. One font is shared by all texts and holds the sheets of glyphs already drawn.
/// </summary>
public sealed class Font : IDisposable
{
    private readonly FontFace[] _faces;
    private readonly DrawnFace _drawn = new();
    private readonly Dictionary<(FontFace, int), Face> _substitutes = [];
    private readonly List<FontFace> _systemFaces = [];

    // Working memory of Layout.
    private readonly List<ShapedGlyph> _glyphs = [];
    private readonly List<TextLine> _lines = [];

    private Font(GamePlatform platform, IReadOnlyList<(int Weight, byte[] File)> faces)
    {
        if (faces.Count == 0)
            throw new ArgumentException("A font needs at least one face.", nameof(faces));
        _faces = [.. faces.Select(f => new FontFace(f.Weight, f.File))];
        Sheets = new GlyphSheets(platform);
    }

    internal GlyphSheets Sheets { get; }

    public bool IsDisposed { get; private set; }

    public static Font Load(GamePlatform platform, IReadOnlyList<(int Weight, byte[] File)> faces) => new(platform, faces);

    /// <summary>Sets a text: shapes it, breaks it into lines and places every glyph. Keep it while the text stays.</summary>
    public TextLayout Layout(string text, TextFormat format)
    {
        // The shaper's memory is gone then, and it would not say so.
        ObjectDisposedException.ThrowIf(IsDisposed, this);
        var face = _faces.MinBy(f => Math.Abs(f.Weight - format.Weight))!;
        var marked = new MarkedText(text, format.Markup);
        _glyphs.Clear();
        Shape(marked.Text, face, _glyphs);
        var size = Fit(marked.Text, face, format);
        Cut(marked.Text, face, format, size);
        return new TextLayout(this, marked, format, face, size, _glyphs, _lines);
    }

    /// <summary>Cuts the text into pieces that one face can show, and lets each shape its own.</summary>
    private void Shape(string text, FontFace face, List<ShapedGlyph> glyphs)
    {
        Face? current = null;
        var start = 0;
        for (var i = 0; i < text.Length;)
        {
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out var length);
            var next = rune.Value == '\n' ? null : FindFace(rune, face, current);
            if (next != current || next is null)
            {
                current?.Shape(text.AsSpan(start, i - start), start, glyphs);
                if (next is null)
                    glyphs.Add(new ShapedGlyph(face, 0, i, 0, 0, 0));
                (current, start) = (next, i);
            }
            i += length;
        }
        current?.Shape(text.AsSpan(start), start, glyphs);
    }

    private Face FindFace(Rune rune, FontFace face, Face? current)
    {
        if (rune.Value is >= ' ' and < 127)
            return face;
        if (rune.Value == '\u3000')
            return _drawn; // Exactly as wide as the type is high, which texts rely on to place small type above words.
        var category = Rune.GetUnicodeCategory(rune);
        if (current is not null
            && category is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark or UnicodeCategory.Format)
            return current; // Belongs to the character before.
        if (_substitutes.TryGetValue((face, rune.Value), out var known))
            return known;
        return _substitutes[(face, rune.Value)] = face.Has(rune.Value) ? face : Substitute(rune.Value, face.Weight);
    }

    private Face Substitute(int codePoint, int weight)
    {
        foreach (var known in _systemFaces)
            if (known.Weight == weight && known.Has(codePoint))
                return known;
        if (FontFace.FromSystem(codePoint, weight) is not { } found)
            return _drawn;
        _systemFaces.Add(found);
        return found;
    }

    /// <summary>Breaks the shaped text into lines and answers with the type's size that they fit at.</summary>
    private float Fit(string text, FontFace face, TextFormat format)
    {
        const float step = 0.5f, smallest = 0.25f, readable = 0.75f;
        var free = format.Overflow == TextOverflow.ResizeFreely;
        var width = free || format.MaxLines == 1 ? 0 : format.Width;
        if (format.Overflow != TextOverflow.ShrinkContent)
        {
            LineBreaker.Break(text, _glyphs, format.Size, format.LetterSpacing, width, _lines);
            return format.Size;
        }
        // What a player types may be one endless word. Rather than grow tiny it is torn.
        var mayTear = !format.Markup
            && !LineBreaker.Break(text, _glyphs, format.Size * readable, format.LetterSpacing * readable, width, _lines);
        for (var size = format.Size; ; size -= step)
        {
            var scale = size / format.Size;
            var whole = LineBreaker.Break(text, _glyphs, size, format.LetterSpacing * scale, width, _lines);
            if (size - step >= format.Size * smallest && !((whole || mayTear) && Fits(scale)))
                continue;
            // What a player types has no markup, and must not change its lines at every letter.
            if (format is { Align: TextAlign.Center, Markup: true })
                LineBreaker.Balance(text, _glyphs, size, format.LetterSpacing * scale, width, _lines);
            return size;
        }

        bool Fits(float scale)
        {
            const float tolerance = 0.01f;
            if (format.MaxLines > 0 && _lines.Count > format.MaxLines)
                return false;
            if (format.Height > 0 && _lines.Count > LinesIn(format.Height, face, format, scale))
                return false;
            if (format.Width > 0)
                foreach (var line in _lines)
                    if (line.Width > format.Width + tolerance)
                        return false;
            return true;
        }
    }

    /// <summary>
    /// How many lines a box holds. Boxes are cut close to the letters: the last line needs only the type's size.
    /// </summary>
    private static int LinesIn(float height, FontFace face, TextFormat format, float scale)
    {
        const float tolerance = 0.01f;
        var size = format.Size * scale;
        return 1 + Math.Max(0, (int)((height - size + tolerance) / (face.LineHeight * size + format.LineSpacing * scale)));
    }

    /// <summary>Takes away the lines that are too many, and ends the last one that stays with three dots.</summary>
    private void Cut(string text, FontFace face, TextFormat format, float size)
    {
        var clamp = format.Overflow == TextOverflow.ClampContent;
        var allowed = format.MaxLines > 0 ? format.MaxLines : int.MaxValue;
        if (clamp && format.Height > 0)
            allowed = Math.Min(allowed, LinesIn(format.Height, face, format, 1));
        var last = _lines[Math.Min(_lines.Count, allowed) - 1];
        if (_lines.Count <= allowed && !(clamp && format.Width > 0 && last.Width > format.Width))
            return;

        var cutAt = last.End < _glyphs.Count ? _glyphs[last.End].Character : text.Length;
        var dots = new List<ShapedGlyph>();
        face.Shape("…", 0, dots);
        var room = (format.Width > 0 && format.Overflow != TextOverflow.ResizeFreely ? format.Width : float.MaxValue)
            - dots.Sum(d => d.Advance * size + format.LetterSpacing);
        var width = 0f;
        var end = last.First;
        for (var i = last.First; i < last.End; i++)
        {
            var next = width + _glyphs[i].Advance * size + format.LetterSpacing;
            if (next > room)
            {
                cutAt = _glyphs[i].Character;
                break;
            }
            width = next;
            end = i + 1;
        }
        while (end > last.First && char.IsWhiteSpace(text[_glyphs[end - 1].Character]))
            width -= _glyphs[--end].Advance * size + format.LetterSpacing;

        _glyphs.RemoveRange(end, _glyphs.Count - end);
        foreach (var dot in dots)
        {
            _glyphs.Add(dot with { Character = Math.Min(cutAt, text.Length - 1) });
            width += dot.Advance * size + format.LetterSpacing;
        }
        _lines.RemoveRange(Math.Min(_lines.Count, allowed) - 1, _lines.Count - Math.Min(_lines.Count, allowed) + 1);
        _lines.Add(new TextLine(last.First, _glyphs.Count, width - format.LetterSpacing));
    }

    public void Dispose()
    {
        if (IsDisposed)
            return;
        IsDisposed = true;
        Sheets.Dispose();
        foreach (var face in _faces.Concat(_systemFaces))
            face.Dispose();
        // The library remembers outlines, and with them their whole font.
        SKGraphics.PurgeFontCache();
    }
}
