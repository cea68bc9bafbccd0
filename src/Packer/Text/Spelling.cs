namespace K7.Packer.Text;

/// <summary>Guesses which name somebody meant, for error messages.</summary>
internal static class Spelling
{
    /// <summary>
    /// " Did you mean ...?" for a name that is nearly right, else " There are: ..." when that is short, else nothing.
    /// </summary>
    public static string Hint(string wrong, IEnumerable<string> names)
    {
        var known = names.Distinct().ToArray();
        var nearest = known.MinBy(name => Distance(wrong, name));
        if (nearest is not null && Distance(wrong, nearest) <= (wrong.Length + 1) / 3)
            return $" Did you mean \"{nearest}\"?";
        return known.Length is 0 or > 20 ? "" : $" There are: {string.Join(", ", known.Order(StringComparer.Ordinal))}.";
    }

    /// <summary>How many letters must be put in, taken out or changed.</summary>
    private static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var diagonal = row[0]++;
            for (var j = 1; j <= b.Length; j++)
            {
                var change = diagonal + (char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[j - 1]) ? 0 : 1);
                diagonal = row[j];
                row[j] = Math.Min(change, Math.Min(row[j], row[j - 1]) + 1);
            }
        }
        return row[^1];
    }
}
