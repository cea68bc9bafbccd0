namespace K7.Engine.Text;

/// <summary>
/// Breaks a shaped text into lines: Latin text after hyphens and spaces, but for no-break spaces, Japanese between any two
/// characters but for the marks that may not begin or end a line. A word that is wider than the line breaks where it must.
/// </summary>
internal static class LineBreaker
{
    private const string NeverFirst =
        "、。，．・：；？！)]}」』】》〉）｝…‥ー〜々ゝゞぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ,.:;?!%～’”";
    private const string NeverLast = "([{「『【《〈（｛‘“";

    /// <param name="size">The type's size.</param>
    /// <param name="spacing">Added after every glyph, for type of this size.</param>
    /// <param name="width">The longest line allowed; 0 for any.</param>
    /// <returns>False when a word had to be torn.</returns>
    public static bool Break(
        string text, List<ShapedGlyph> glyphs, float size, float spacing, float width, List<TextLine> lines)
    {
        const float tolerance = 0.01f;
        lines.Clear();
        var whole = true;
        int first = 0, breakAt = -1;
        float x = 0, seen = 0, seenAtBreak = 0;
        for (var i = 0; i < glyphs.Count; i++)
        {
            var character = text[glyphs[i].Character];
            if (character == '\n')
            {
                EndLine(i, i + 1, seen);
                continue;
            }
            if (i > first && MayBreak(text, glyphs[i - 1].Character, glyphs[i].Character))
                (breakAt, seenAtBreak) = (i, seen);
            x += glyphs[i].Advance * size + spacing;
            if (char.IsWhiteSpace(character))
                continue;
            if (width > 0 && x - spacing > width + tolerance && i > first)
            {
                whole &= breakAt > first;
                if (breakAt > first)
                    i = breakAt;
                else
                    seenAtBreak = seen;
                EndLine(i, i, seenAtBreak);
                i--;
                continue;
            }
            seen = x - spacing;
        }
        EndLine(glyphs.Count, glyphs.Count, seen);
        return whole;

        void EndLine(int end, int next, float lineWidth)
        {
            lines.Add(new TextLine(first, end, lineWidth));
            (first, breakAt, x, seen) = (next, -1, 0, 0);
        }
    }

    /// <summary>Breaks the lines anew, as short as the same number of them can be, so that no word is left alone below.</summary>
    public static void Balance(
        string text, List<ShapedGlyph> glyphs, float size, float spacing, float width, List<TextLine> lines)
    {
        const int tries = 5;
        var count = lines.Count;
        if (count == text.AsSpan().Count('\n') + 1)
            return;
        var tooShort = width / 2;
        for (var i = 0; i < tries; i++)
        {
            var between = (tooShort + width) / 2;
            if (Break(text, glyphs, size, spacing, between, lines) && lines.Count == count)
                width = between;
            else
                tooShort = between;
        }
        Break(text, glyphs, size, spacing, width, lines);
    }

    private static bool MayBreak(string text, int before, int after)
    {
        char left = text[before], right = text[after];
        if (char.IsWhiteSpace(right) || NeverFirst.Contains(right) || NeverLast.Contains(left))
            return false;
        // A straight quotation mark doesn't tell whether it opens or closes.
        return char.IsWhiteSpace(left) && left != '\u00A0'
            || (IsJapanese(left) || IsJapanese(right)) && !(left is '"' or '\'' || right is '"' or '\'')
            || left is '-' or '–' or '—' && char.IsLetter(right);
    }

    /// <summary>Kana, Chinese characters, their marks and full-width forms. Korean has spaces between its words.</summary>
    private static bool IsJapanese(char c) =>
        c is >= '\u2E80' and < '\u3130' or > '\u318F' and < '\uA000' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFFEF';
}
