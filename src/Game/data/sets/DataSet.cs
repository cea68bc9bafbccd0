namespace K7.Game;

/// <summary>
/// Data that comes as an asset and that nobody changes: lists of rows, a list for each kind of row. Content fills them; what
/// makes one in code hands it row after row, and each finds its list.
/// </summary>
public abstract class DataSet
{
    /// <summary>Adds the row if the list is of its kind.</summary>
    protected static bool AddTo<T>(List<T> rows, object row) where T : class
    {
        if (row is not T one)
            return false;
        rows.Add(one);
        return true;
    }
}
