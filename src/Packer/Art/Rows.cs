using System.Globalization;
using K7.Packer.Text;

namespace K7.Packer.Art;

/// <summary>
/// Reads the small tables in content/art: a row a line, columns apart by spaces, the name first, # for remarks.
/// </summary>
internal static class Rows
{
    public static Dictionary<string, T> Read<T>(string text, Func<string[], T> row) =>
        text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Where(line => line[0] != '#')
            .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            .ToDictionary(words => words[0], row);

    /// <summary>The row that a person asked for by name.</summary>
    public static T Called<T>(this Dictionary<string, T> rows, string name, string kind) => rows.TryGetValue(name, out var row)
        ? row
        : throw new InvalidDataException($"There is no {kind} \"{name}\".{Spelling.Hint(name, rows.Keys)}");

    public static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
