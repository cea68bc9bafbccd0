/*
 * Holds label templates in an array whose empty slots Records skips.
 */
namespace K7.Game;

/// <summary>The data asset that lists label templates.</summary>
public abstract class LabelList<T> : IRecordList<T> where T : ShowLabelInfoRecord
{
    [Authored] public T?[]? labelList;

    public IEnumerable<T> Records => labelList?.OfType<T>() ?? [];

    public void AddLabel(T record) => RecordSlots.Add(ref labelList, record);

    /// <summary>
    /// Leaves one empty slot, which the next AddLabel fills; a null list would take nothing.
    /// </summary>
    public void Clear() => labelList = new T?[1];
}
