namespace K7.Game;

/// <summary>A data asset that is one list of records.</summary>
public abstract class RecordList<T> : IRecordList<T> where T : class
{
    [Authored] public T?[]? dataList;

    public IEnumerable<T> Records => dataList?.OfType<T>() ?? [];

    public void Add(T record) => RecordSlots.Add(ref dataList, record);

    public void Clear() => dataList = new T?[1];
}
