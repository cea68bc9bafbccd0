using System.Text;
using K7.Engine.Graphics;

namespace K7.Engine.Text;

/// <summary>
/// A text without its colour codes: [RRGGBB] and [RRGGBBAA] hold until the next code, and [-] returns to the colour before.
/// All other brackets are text.
/// </summary>
public sealed class MarkedText
{
    private readonly int[]? _sources;

    public MarkedText(string source, bool markup)
    {
        Text = source;
        if (!markup || !source.Contains('['))
            return;

        var text = new StringBuilder(source.Length);
        var sources = new List<int>(source.Length + 1);
        var colors = new List<(int, Color?)>();
        var before = new Stack<Color?>();
        Color? color = null;
        for (var i = 0; i < source.Length;)
        {
            var length = ReadCode(source.AsSpan(i), before, ref color);
            if (length > 0)
            {
                colors.Add((text.Length, color));
                i += length;
                continue;
            }
            text.Append(source[i]);
            sources.Add(i++);
        }
        sources.Add(source.Length);
        Text = text.ToString();
        _sources = [.. sources];
        Colors = [.. colors];
    }

    public string Text { get; }

    /// <summary>From which character of <see cref="Text"/> on which colour holds; none stands for the text's own.</summary>
    public (int From, Color? Color)[] Colors { get; } = [];

    /// <summary>Where a character stands in the source.</summary>
    public int ToSource(int character) => _sources is null ? character : _sources[character];

    /// <summary>The first character that stands at this place of the source or after it.</summary>
    public int FromSource(int index)
    {
        if (_sources is null)
            return Math.Clamp(index, 0, Text.Length);
        var found = Array.BinarySearch(_sources, index);
        return Math.Min(found < 0 ? ~found : found, Text.Length);
    }

    /// <summary>The length of the colour code that the text begins with; 0 when it doesn't.</summary>
    private static int ReadCode(ReadOnlySpan<char> text, Stack<Color?> before, ref Color? color)
    {
        if (text.StartsWith("[-]"))
        {
            color = before.TryPop(out var last) ? last : null;
            return 3;
        }
        foreach (var digits in (ReadOnlySpan<int>)[6, 8])
            if (text.Length >= digits + 2 && text[0] == '[' && text[digits + 1] == ']' && text[1] != '#'
                && Color.TryParse(text.Slice(1, digits), out var next))
            {
                before.Push(color);
                color = next;
                return digits + 2;
            }
        return 0;
    }
}
