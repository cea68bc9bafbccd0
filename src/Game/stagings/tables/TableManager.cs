namespace K7.Game;

/// <summary>Base of the managers that gather the records of tables by their keys. Of two with one key the first counts.</summary>
public abstract class TableManager : Component
{
    /// <summary>The tag under which the manager makes instances. The load that brings a table first hands it its own.</summary>
    protected string? m_tagName;

    public abstract void Dispose();

    protected void load<TKey, TRecord>(
        ref Dictionary<TKey, TRecord>? table, IRecordList<TRecord>? asset, Func<TRecord, TKey> keyOf, string? tag = null)
        where TKey : notnull
    {
        if (asset is null)
            return;
        if (table is null)
            (table, m_tagName) = ([], tag ?? m_tagName);
        foreach (var record in asset.Records)
            table.TryAdd(keyOf(record), record);
    }
}
