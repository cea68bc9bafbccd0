using System.Globalization;
using K7.Packer.Text;

namespace K7.Packer.Story;

/// <summary>
/// The words of a stage direction, which may come in any order. Each is taken by who knows it; none may be left.
/// </summary>
internal sealed class Direction(SourceLine line, IEnumerable<string> words)
{
    private readonly List<string> _words = [.. words];
    private readonly List<string> _asked = [];

    /// <summary>The words of a text, with blanks or commas between. "120,40" is one word.</summary>
    public Direction(SourceLine line, string text)
        : this(line, text.Replace(", ", " ").Split(' ', StringSplitOptions.RemoveEmptyEntries))
    {
    }

    public ContentException Error(string message) => line.Error(message);

    /// <summary>Takes the first word, which must be one of the known.</summary>
    public string First(string what, IEnumerable<string> known)
    {
        var word = First(what);
        return known.Contains(word) ? word : throw Error($"There is no {what} \"{word}\".{Spelling.Hint(word, known)}");
    }

    public string First(string what)
    {
        if (_words is not [var word, ..])
            throw Error($"Which {what}?");
        _words.RemoveAt(0);
        return word;
    }

    public bool Has(string word) => OneOf([word]) is not null;

    public string? OneOf(IEnumerable<string> known)
    {
        _asked.AddRange(known);
        var word = _words.Find(known.Contains);
        _words.Remove(word!);
        return word;
    }

    /// <summary>Takes a word and the one behind it, and gives the second.</summary>
    public string? After(string word, IEnumerable<string>? known = null)
    {
        _asked.Add(word);
        var at = _words.IndexOf(word);
        if (at < 0)
            return null;
        var rest = new Direction(line, _words.Skip(at + 1));
        var found = known is null ? rest.First($"{word} what") : rest.First($"\"{word}\"", known);
        _words.RemoveRange(at, 2);
        return found;
    }

    public string? Matching(Predicate<string> fits)
    {
        var word = _words.Find(fits);
        _words.Remove(word!);
        return word;
    }

    /// <summary>Takes a number, as it was written.</summary>
    public string? Number() => Matching(IsNumber);

    /// <summary>Takes a place such as "120,-40".</summary>
    public string[]? Point() => Matching(word => word.Split(',') is [var x, var y] && IsNumber(x) && IsNumber(y))?.Split(',');

    public string Rest()
    {
        var rest = string.Join(' ', _words);
        _words.Clear();
        return rest;
    }

    public void Finish()
    {
        if (_words is [var word, ..])
            throw Error($"Nobody knows what \"{word}\" means here.{Spelling.Hint(word, _asked)}");
    }

    private static bool IsNumber(string word) => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out _);
}
