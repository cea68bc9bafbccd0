using System.Text;

namespace K7.Packer.Text;

/// <summary>
/// A line of a content file, cut into words, with the lines that are indented below it. All text files in the content
/// folder share this form; what the words mean is up to whoever reads them.
/// </summary>
public sealed class SourceLine
{
    private SourceLine(string file, int number, int indent)
    {
        File = file;
        Number = number;
        Indent = indent;
    }

    public string File { get; }

    /// <summary>Counted from 1.</summary>
    public int Number { get; }

    /// <summary>The first word, which says what the line is.</summary>
    public string Kind { get; private set; } = "";

    /// <summary>The words after the first.</summary>
    public List<SourceWord> Words { get; } = [];

    /// <summary>
    /// All that follows the first word, as it stands there. Only lines that were read as prose have it, in place of words.
    /// </summary>
    public string Text { get; private set; } = "";

    public List<SourceLine> Children { get; } = [];

    private int Indent { get; }

    /// <summary>A line that nobody wrote, at the place of this one.</summary>
    public SourceLine Imply(string kind) => new(File, Number, Indent) { Kind = kind };

    public ContentException Error(string message) => new(File, Number, message);

    /// <summary>The lines of a file that are not indented, each with what is below it.</summary>
    /// <param name="isProse">Whether sentences stand in it, in which quotes and brackets mean nothing.</param>
    public static List<SourceLine> Read(string file, string text, bool isProse = false)
    {
        var top = new List<SourceLine>();
        var open = new Stack<SourceLine>();
        var number = 0;
        for (var rows = text.AsSpan().EnumerateLines(); rows.MoveNext();)
        {
            number++;
            var row = rows.Current;
            var content = row.TrimStart(' ');
            if (content.TrimEnd().IsEmpty || content[0] == '#')
                continue;
            if (content[0] == '\t')
                throw new ContentException(file, number, "A tab. Lines are indented with blanks.");
            var line = new SourceLine(file, number, row.Length - content.Length);
            // A record that is still open goes on in the next line.
            for (; !isProse && content.Count('{') > content.Count('}') && rows.MoveNext(); number++)
                content = $"{content}{(content[^1] == ',' ? "" : " ")}{rows.Current.Trim()}";
            if (isProse)
                line.Take(content.TrimEnd());
            else
                line.Split(content);
            var below = line.Indent;
            while (open.TryPeek(out var last) && last.Indent >= line.Indent)
                below = open.Pop().Indent;
            if (below != line.Indent)
                throw line.Error("The line stands between two levels. Lines of one level begin in one column.");
            if (line.Kind == "" && open.TryPeek(out var parent) && parent.Children.Count == 0)
            {
                // Nothing but keys: the line above goes on.
                parent.Words.AddRange(line.Words);
                continue;
            }
            if (line.Kind == "")
                throw line.Error("The line must begin with what it is. Keys alone go on with the line above, right below it.");
            (open.TryPeek(out var above) ? above.Children : top).Add(line);
            open.Push(line);
        }
        return top;
    }

    private void Take(ReadOnlySpan<char> row)
    {
        var blank = row.IndexOf(' ');
        Kind = (blank < 0 ? row : row[..blank]).ToString();
        Text = blank < 0 ? "" : row[blank..].Trim().ToString();
    }

    private void Split(ReadOnlySpan<char> row)
    {
        for (var i = 0; ;)
        {
            while (i < row.Length && row[i] == ' ')
                i++;
            // A "#" with a blank behind it begins a remark; "#8f2f45" is a colour.
            if (i >= row.Length || row[i] == '#' && (i + 1 == row.Length || row[i + 1] == ' '))
                return;
            var end = EndOfWord(row, i, out var equals);
            var word = row[i..end];
            if (equals > 0)
                Words.Add(new SourceWord(word[..equals].ToString(), word[(equals + 1)..].ToString()));
            else if (i == 0)
                Kind = word.ToString();
            else
                Words.Add(new SourceWord("", word.ToString()));
            i = end;
        }
    }

    /// <summary>A word ends at a blank outside of quotes and brackets. Tells where its "=" stands, or 0.</summary>
    private int EndOfWord(ReadOnlySpan<char> row, int start, out int equals)
    {
        equals = 0;
        var closers = new StringBuilder();
        for (var i = start; i < row.Length; i++)
        {
            switch (row[i])
            {
                case '"':
                    i = EndOfQuote(row, i);
                    break;
                case '(':
                    closers.Append(')');
                    break;
                case '{':
                    closers.Append('}');
                    break;
                case ')' or '}':
                    if (closers.Length == 0 || closers[^1] != row[i])
                        throw Error($"A \"{row[i]}\" closes nothing.");
                    closers.Length--;
                    break;
                case '=' when equals == 0 && closers.Length == 0 && i > start:
                    equals = i - start;
                    break;
                case ' ' when closers.Length == 0:
                    return i;
            }
        }
        if (closers.Length > 0)
            throw Error($"A \"{closers[^1]}\" is missing.");
        return row.Length;
    }

    private int EndOfQuote(ReadOnlySpan<char> row, int start)
    {
        for (var i = start + 1; i < row.Length; i++)
        {
            if (row[i] == '\\')
                i++;
            else if (row[i] == '"')
                return i;
        }
        throw Error("The quotes are not closed.");
    }

    public override string ToString() => $"{File}({Number}): {Kind}";
}
