namespace K7.Server.Rules;

/// <summary>A player's tables are arrays that ascend by their key, as clients expect them.</summary>
internal static class Rows
{
    /// <summary>The row with the same key as the fresh one, which is put in its place when there is none.</summary>
    public static TRow Open<TRow, TKey>(ref TRow[]? rows, Func<TRow, TKey> keyOf, TRow fresh) where TRow : class
    {
        var key = keyOf(fresh);
        var place = 0;
        for (; place < rows?.Length; place++)
        {
            var order = Comparer<TKey>.Default.Compare(keyOf(rows[place]), key);
            if (order == 0)
                return rows[place];
            if (order > 0)
                break;
        }
        rows = [.. (rows ?? [])[..place], fresh, .. (rows ?? [])[place..]];
        return fresh;
    }
}
