using System.Text.RegularExpressions;
using K7.Packer.Text;

namespace K7.Packer.Texts;

/// <summary>
/// All texts of the game as their writers keep them. The folder's "categories.txt" lists the categories; each file beside
/// it is named for one and holds its texts. A text is a line with its name, its number and what the player reads; a longer
/// one goes on in indented lines. Lines with "#" are the writers' notes.
/// </summary>
public sealed partial class TextSource
{
    public const string CategoryFile = "categories.txt";

    private readonly Dictionary<int, string> _ids = [];

    private TextSource(List<TextCategory> categories) => Categories = categories;

    public IReadOnlyList<TextCategory> Categories { get; }

    /// <summary>Reads the first folder with its categories, then what the others add to them.</summary>
    public static TextSource Read(string folder, params ReadOnlySpan<string> more)
    {
        var source = new TextSource(ReadCategories(Path.Combine(folder, CategoryFile)));
        source.AddFolder(folder);
        foreach (var other in more)
            source.AddFolder(other);
        return source;
    }

    /// <summary>Adds a text that is made elsewhere, such as a card's name from the list of cards.</summary>
    public void Add(string category, TextEntry entry)
    {
        var target = Categories.FirstOrDefault(c => c.Name == category) ??
            throw new ArgumentException($"There is no category {category}.");
        if (!_ids.TryAdd(entry.Id, $"{category}.{entry.Name}"))
            throw new ArgumentException($"{category}.{entry.Name} and {_ids[entry.Id]} both have the number {entry.Id}.");
        if (target.Entries.Any(e => e.Name == entry.Name))
            throw new ArgumentException($"{category}.{entry.Name} is there twice.");
        target.Entries.Add(entry);
    }

    private static List<TextCategory> ReadCategories(string file)
    {
        var categories = new List<TextCategory>();
        foreach (var (line, number) in Lines(file))
        {
            if (CategoryLine().Match(line) is not { Success: true } match)
                throw new ContentException(file, number, "A category is a number, a name, and what it is for.");
            categories.Add(new TextCategory(match.Groups[2].Value, int.Parse(match.Groups[1].Value), match.Groups[3].Value));
        }
        return categories;
    }

    private void AddFolder(string folder)
    {
        foreach (var file in Directory.GetFiles(folder, "*.txt").Order(StringComparer.Ordinal))
            if (Path.GetFileName(file) != CategoryFile)
                AddFile(file);
    }

    private void AddFile(string file)
    {
        TextEntry? entry = null;
        int begin = 0, last = 0;
        foreach (var (line, number) in Lines(file))
        {
            if (entry is not null && line.StartsWith("    ", StringComparison.Ordinal))
            {
                // Empty lines between the lines of a text belong to it.
                var breaks = entry.Text == "" ? "" : new string('\n', number - last);
                entry = entry with { Text = entry.Text + breaks + Unquoted(line[4..]) };
                last = number;
                continue;
            }
            AddFrom(file, begin, entry);
            if (EntryLine().Match(line) is not { Success: true } match)
                throw new ContentException(file, number, "A text is a name, a number, and what the player reads.");
            entry = new TextEntry(match.Groups[1].Value, int.Parse(match.Groups[2].Value), Unquoted(match.Groups[3].Value));
            begin = last = number;
        }
        AddFrom(file, begin, entry);
    }

    /// <summary>Backticks around a line keep the blanks at its ends.</summary>
    private static string Unquoted(string line) => line.Length > 1 && line[0] == '`' && line[^1] == '`' ? line[1..^1] : line;

    private void AddFrom(string file, int line, TextEntry? entry)
    {
        if (entry is null)
            return;
        try
        {
            Add(Path.GetFileNameWithoutExtension(file), entry);
        }
        catch (ArgumentException e)
        {
            throw new ContentException(file, line, e.Message);
        }
    }

    private static IEnumerable<(string Line, int Number)> Lines(string file)
    {
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            if (line.TrimEnd() is not "" and var content && content[0] != '#')
                yield return (content, number);
        }
    }

    [GeneratedRegex(@"^\s*(\d+)\s+(\w+)(?:\s+(.*))?$")]
    private static partial Regex CategoryLine();

    [GeneratedRegex(@"^(\w+)\s+(\d+)(?:\s+(.*))?$")]
    private static partial Regex EntryLine();
}
