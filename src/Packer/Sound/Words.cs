using System.Globalization;
using K7.Packer.Text;

namespace K7.Packer.Sound;

/// <summary>
/// One line of a sound text, word by word. Settings stand as a name and its value; whatever is wrong is reported with
/// the file and the line.
/// </summary>
internal sealed class Words
{
    private readonly string _file;
    private readonly int _line;
    private readonly List<string> _words;

    public Words(string file, int line, string text)
    {
        _file = file;
        _line = line;
        _words = [.. text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)];
    }

    public bool IsEmpty => _words.Count == 0;

    public string? Peek() => IsEmpty ? null : _words[0];

    public string Next()
    {
        if (IsEmpty)
            throw Error("something is missing at the end of the line");
        var word = _words[0];
        _words.RemoveAt(0);
        return word;
    }

    public double NextNumber() => ToNumber(Next());

    /// <summary>Takes the setting of that name out of the line.</summary>
    public double Number(string name, double otherwise) => Text(name) is { } value ? ToNumber(value) : otherwise;

    public string? Text(string name)
    {
        var at = _words.IndexOf(name);
        if (at < 0)
            return null;
        if (at + 1 == _words.Count)
            throw Error($"\"{name}\" has no value");
        var value = _words[at + 1];
        _words.RemoveRange(at, 2);
        return value;
    }

    public bool Flag(string name) => _words.Remove(name);

    /// <summary>A setting with any number of values, such as "levels 0 -6 -12".</summary>
    public double[] Numbers(string name)
    {
        var at = _words.IndexOf(name);
        if (at < 0)
            return [];
        var end = at + 1;
        while (end < _words.Count && TryNumber(_words[end], out _))
            end++;
        var values = _words.GetRange(at + 1, end - at - 1).ConvertAll(ToNumber).ToArray();
        _words.RemoveRange(at, end - at);
        return values;
    }

    /// <summary>All that is left of the line, which must be bars between |.</summary>
    public string[] NextBars()
    {
        var bars = string.Join(' ', _words).Split('|');
        if (bars.Length < 3 || bars[0] != "" || bars[^1] != "")
            throw Error("expected bars between |, or = and a name");
        _words.Clear();
        return bars[1..^1];
    }

    public void Finish()
    {
        if (!IsEmpty)
            throw Error($"\"{_words[0]}\" means nothing here");
    }

    public ContentException Error(string problem) => new(_file, _line, problem);

    private double ToNumber(string word) => TryNumber(word, out var value) ? value : throw Error($"\"{word}\" is no number");

    private static bool TryNumber(string word, out double value) =>
        double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out value);
}
