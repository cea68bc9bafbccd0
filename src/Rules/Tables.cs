using System.Globalization;

namespace K7.Rules;

/// <summary>How numbers are read out of the tables. What they lack counts as 0.</summary>
public static class Tables
{
    public static int At(Dictionary<int, int>? table, int key) => table?.GetValueOrDefault(key) ?? 0;

    public static int At(Dictionary<int, Dictionary<int, int>>? table, int key, int second) =>
        At(table?.GetValueOrDefault(key), second);

    /// <summary>A number that tables hold as text.</summary>
    public static double? Number(string? text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
}
