using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace K7.Packer.Art;

/// <summary>
/// The sprites of the screens. A folder in content/art/ui is a sheet; a file in it is a sprite. sheet.txt beside them adds
/// what is no file of its own: borders, and rows of sprites that fill in a pattern file (its name begins with "_").
/// </summary>
public sealed partial class UiArt(ArtFolder folder)
{
    /// <summary>One line of sheet.txt: the sprite's name, its pattern with the words to fill in, and its borders.</summary>
    private sealed record Row(string Name, string File, Dictionary<string, string> Words, int[] Borders);

    public IEnumerable<string> Sheets =>
        Directory.GetDirectories(Path.Combine(folder.Root, "ui")).Select(d => Path.GetFileName(d)!).Order(StringComparer.Ordinal);

    /// <summary>All sprites of a sheet, drawn side by side on all cores.</summary>
    public Sprite[] Draw(string sheet) => Rows(sheet).AsParallel().AsOrdered().Select(r => Draw(sheet, r)).ToArray();

    public IEnumerable<string> Names(string sheet) => Rows(sheet).Select(row => row.Name);

    /// <summary>One sprite; null when the sheet has none of that name.</summary>
    public Sprite? Draw(string sheet, string name) =>
        Rows(sheet).Find(row => row.Name == name) is { } row ? Draw(sheet, row) : null;

    private Sprite Draw(string sheet, Row row)
    {
        try
        {
            var file = folder.Part(row.File.StartsWith("../", StringComparison.Ordinal)
                ? "ui" + row.File[2..]
                : $"ui/{sheet}/{row.File}");
            if (row.File != row.Name)
                file = XElement.Parse(Fill(file.ToString(), row.Words));
            var sketch = new Sketch(folder);
            sketch.Add(file, new Sketch.Manner(folder.Palette));
            var pixels = VectorPainter.Paint(sketch.ToSvg(
                Side(file, "width"), Side(file, "height"), file.Attribute("viewBox")?.Value), SheetBuilder.PixelsPerUnit);
            return new Sprite(row.Name, pixels, row.Borders[0], row.Borders[1], row.Borders[2], row.Borders[3]);
        }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            throw new InvalidDataException($"Sprite {row.Name} of sheet {sheet}: {e.Message}", e);
        }
    }

    private static float Side(XElement file, string name) =>
        float.Parse(file.Attribute(name)!.Value, CultureInfo.InvariantCulture);

    /// <summary>Puts the words of a row into its pattern: {key}, or {key|otherwise} for one that a row may leave out.</summary>
    private static string Fill(string text, Dictionary<string, string> words) =>
        Gap().Replace(text, gap => words.GetValueOrDefault(gap.Groups[1].Value, gap.Groups[2].Value));

    [GeneratedRegex(@"\{(\w+)\|?([^}]*)\}")]
    private static partial Regex Gap();

    private List<Row> Rows(string sheet)
    {
        var rows = new List<Row>();
        var path = $"ui/{sheet}/sheet.txt";
        var files = folder.Files($"ui/{sheet}");
        if (files.Contains("sheet.txt"))
            foreach (var line in folder.Text(path)
                .Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
                if (!line.StartsWith('#'))
                    Read(line, rows);
        var listed = rows.Select(r => r.Name).ToHashSet();
        foreach (var file in files.Where(file => Path.GetExtension(file) == ".svg").Select(file => file[..^4]))
            if (!file.StartsWith('_') && !listed.Contains(file))
                rows.Add(new Row(file, file, [], [0, 0, 0, 0]));
        rows.Sort((a, b) => string.CompareOrdinal(a.Name, b.Name));
        return rows;
    }

    /// <summary>
    /// "Panel border 20 20 20 26" or "Num_Time_{0-9} = _digit size=28 border 0 0 0 0". A range in the name makes a row for
    /// each number of it, which the pattern may use as {n}. An underscore in a word stands for a space.
    /// </summary>
    private static void Read(string line, List<Row> rows)
    {
        var words = line.Split([' ', '\t'], StringSplitOptions.RemoveEmptyEntries).ToList();
        var borders = new int[4];
        var at = words.IndexOf("border");
        if (at >= 0)
        {
            for (var i = 0; i < 4; i++)
                borders[i] = int.Parse(words[Math.Min(at + 1 + i, words.Count - 1)], CultureInfo.InvariantCulture);
            words.RemoveRange(at, words.Count - at);
        }
        var (name, file) = (words[0], words[0]);
        var fill = new Dictionary<string, string>();
        if (words.Count > 2 && words[1] == "=")
        {
            file = words[2];
            foreach (var pair in words.Skip(3).Select(w => w.Split('=', 2)))
                fill[pair[0]] = pair[1].Replace('_', ' ');
        }
        var open = name.IndexOf('{');
        if (open < 0)
        {
            rows.Add(new Row(name, file, fill, borders));
            return;
        }
        var range = name[(open + 1)..name.IndexOf('}')].Split('-');
        var last = int.Parse(range[1], CultureInfo.InvariantCulture);
        for (var n = int.Parse(range[0], CultureInfo.InvariantCulture); n <= last; n++)
        {
            var text = n.ToString("D" + range[0].Length, CultureInfo.InvariantCulture);
            rows.Add(new Row(name[..open] + text + name[(name.IndexOf('}') + 1)..], file,
                new Dictionary<string, string>(fill) { ["n"] = text }, borders));
        }
    }
}
