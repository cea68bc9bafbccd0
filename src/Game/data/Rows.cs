using System.Runtime.InteropServices;

namespace K7.Game;

/// <summary>
/// How rows are looked up that don't ascend by what is asked for. A key may be several fields: the function gives them as a
/// tuple. It captures nothing, so that only a list that is returned is allocated. A table that never came counts as empty.
/// </summary>
internal static class Rows
{
    /// <summary>The first row with the key.</summary>
    public static T? Find<T, TKey>(ReadOnlySpan<T> rows, TKey key, Func<T, TKey> keyOf) where T : class
    {
        foreach (var row in rows)
            if (EqualityComparer<TKey>.Default.Equals(keyOf(row), key))
                return row;
        return null;
    }

    /// <inheritdoc cref="Find{T, TKey}(ReadOnlySpan{T}, TKey, Func{T, TKey})"/>
    public static T? Find<T, TKey>(List<T>? rows, TKey key, Func<T, TKey> keyOf) where T : class =>
        Find(CollectionsMarshal.AsSpan(rows), key, keyOf);

    /// <summary>All rows with the key, in their order, in a list of the caller's own.</summary>
    public static List<T> FindAll<T, TKey>(ReadOnlySpan<T> rows, TKey key, Func<T, TKey> keyOf)
    {
        var found = new List<T>();
        foreach (var row in rows)
            if (EqualityComparer<TKey>.Default.Equals(keyOf(row), key))
                found.Add(row);
        return found;
    }

    public static int Sum<T, TKey>(ReadOnlySpan<T> rows, TKey key, Func<T, TKey> keyOf, Func<T, int> valueOf)
    {
        var sum = 0;
        foreach (var row in rows)
            if (EqualityComparer<TKey>.Default.Equals(keyOf(row), key))
                sum += valueOf(row);
        return sum;
    }

    /// <summary>
    /// All rows with the key, ascending by another field; nothing, not an empty list, when there are no rows at all.
    /// </summary>
    public static List<T>? FindAllInOrder<T, TKey>(T[]? rows, TKey key, Func<T, TKey> keyOf, Func<T, int> orderOf) =>
        rows is { Length: > 0 } ? [.. FindAll(rows, key, keyOf).OrderBy(orderOf)] : null;

    /// <summary>
    /// The rows of a record, ascending by the key. When they are not, the record gets a new array: the old one belongs to the
    /// reply that brought it, too.
    /// </summary>
    public static T[]? InOrder<T>(ref T[]? rows, Func<T, long> keyOf)
    {
        if (rows is not null && !IsInOrder<T>(rows, keyOf))
            rows = [.. rows.OrderBy(keyOf)];
        return rows;
    }

    /// <summary>The row with the key, out of rows that came in any order and ascend by it afterwards.</summary>
    public static T? FindInOrder<T>(ref T[]? rows, long key, Func<T, long> keyOf) where T : class =>
        Sys.GetBinarySearch(key, InOrder(ref rows, keyOf), keyOf);

    /// <summary>Puts a list in order, unless it is.</summary>
    public static void Sort<T>(List<T> rows, Func<T, long> keyOf)
    {
        if (!IsInOrder(CollectionsMarshal.AsSpan(rows), keyOf))
            rows.Sort((a, b) => keyOf(a).CompareTo(keyOf(b)));
    }

    private static bool IsInOrder<T>(ReadOnlySpan<T> rows, Func<T, long> keyOf)
    {
        for (var i = 1; i < rows.Length; i++)
            if (keyOf(rows[i - 1]) > keyOf(rows[i]))
                return false;
        return true;
    }
}
