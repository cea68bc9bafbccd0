namespace K7.Game;

/// <summary>How tools fill the list of a table.</summary>
internal static class RecordSlots
{
    /// <summary>Into the last slot if that is empty, else into a new one. A table without a list takes nothing.</summary>
    public static void Add<T>(ref T?[]? list, T record) where T : class
    {
        if (list is not null)
            list = list is [.. var filled, null] ? [.. filled, record] : [.. list, record];
    }
}
