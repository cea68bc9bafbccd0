using System.Globalization;
using System.Text.RegularExpressions;
using K7.Packer.Text;

namespace K7.Packer.World;

/// <summary>
/// One thing in the world's files: a line that says what it is, often with a number and a name, and what is written below it.
/// It remembers what was asked for, so that a slip in a word is found: nobody asks for a "brithday".
/// </summary>
public sealed partial class Thing
{
    private readonly SourceLine _line;
    private readonly Thing[] _below;
    private bool _isRead;

    private Thing(SourceLine line)
    {
        _line = line;
        Text = Face().Replace(line.Text, "");
        _below = [.. line.Children.Select(child => new Thing(child))];
    }

    public string Kind => _line.Kind;

    /// <summary>What stands behind the kind, without the faces.</summary>
    public string Text { get; }

    /// <summary>
    /// With which face something is said: "(sad) Good night." Here and below, with the words that follow it.
    /// </summary>
    public IEnumerable<(string Face, string Words, Thing Line)> Faces => Face().Matches(_line.Text)
        .Select(face => (face.Groups[1].Value, _line.Text[(face.Index + face.Length)..].Split(" |")[0].TrimEnd(), this))
        .Concat(_below.SelectMany(thing => thing.Faces));

    /// <summary>The whole line, for those that have no kind.</summary>
    public string Line => $"{Kind} {Text}".TrimEnd();

    /// <summary>The same, and the lines below it.</summary>
    public string FullText => string.Join('\n',
        [.. Text == "" ? [] : new[] { Text }, .. Everything.Select(line => line.Line)]);

    /// <summary>The words behind the kind, up to a remark.</summary>
    public string[] Words => Text.Split(" # ")[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>What is listed behind the kind, with commas between.</summary>
    public string[] List => Text.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

    /// <summary>The number behind the kind.</summary>
    public int Number => NumberAt(0);

    /// <summary>What follows the number, mostly the name by which others speak of this.</summary>
    public string Name => Text.Contains(' ') ? Text[Text.IndexOf(' ')..].Trim() : throw Error($"\"{Kind} {Text}\" needs a name.");

    public string Word(int place) => place < Words.Length ? Words[place] : throw Error($"There is too little behind \"{Kind}\".");

    public int NumberAt(int place) => Whole(Word(place));

    /// <summary>Reads a number that was written here.</summary>
    public int Whole(string word) => int.TryParse(word, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw Error($"\"{word}\" should be a number.");

    public double[] Numbers => [.. Words.Select(word =>
        double.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : throw Error($"\"{word}\" is no number."))];

    public static IEnumerable<Thing> Read(string file, string text) => SourceLine.Read(file, text, isProse: true)
        .Select(line => new Thing(line));

    public IEnumerable<Thing> All(string kind)
    {
        foreach (var thing in _below)
            if (thing.Kind == kind)
            {
                thing._isRead = true;
                yield return thing;
            }
    }

    /// <summary>Everything below, whatever its kind.</summary>
    public IReadOnlyList<Thing> Everything => Array.ConvertAll(_below, thing => thing.Touch());

    public Thing? Find(string kind) => All(kind).FirstOrDefault();

    public Thing Get(string kind) => Find(kind) ?? throw Error($"It says nothing about \"{kind}\".");

    public int NumberOf(string kind, int otherwise) => Find(kind)?.Number ?? otherwise;

    public Thing Touch()
    {
        _isRead = true;
        return this;
    }

    /// <summary>The lines that nobody asked for.</summary>
    public IEnumerable<ContentException> Leftovers() => _isRead
        ? _below.SelectMany(thing => thing.Leftovers())
        : [Error($"Nobody knows what \"{Kind}\" means here.")];

    public ContentException Error(string message) => _line.Error(message);

    [GeneratedRegex(@"(?<=^|\s)\(([a-z]+)\) ")]
    private static partial Regex Face();
}
