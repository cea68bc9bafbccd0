namespace K7.Game;

/// <summary>The files of one kind in a tour's table.</summary>
public abstract class TourFiles<TKind> where TKind : struct, Enum
{
    [Authored] public TKind downloadType;
    [Authored] public List<PerformanceDownloadScriptableData> dataList = [];

    public void AddDownLoadData(PerformanceDownloadScriptableData data) => dataList.Add(data);

    public void Clear() => dataList = [];
}
