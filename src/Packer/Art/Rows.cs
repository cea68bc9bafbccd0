using System.Globalization;

namespace K7.Packer.Art;

/// <summary>Reads the small tables in content/art: a row a line, columns apart by spaces, the name first, # for remarks.</summary>
static class Rows
{
    public static Dictionary<string, T> Read<T>(string text, Func<string[], T> row) =>
        text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Where(line => line[0] != '#')
            .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            .ToDictionary(words => words[0], row);

    public static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
