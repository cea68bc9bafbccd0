namespace K7.Game;

/// <summary>The table of what an outing's acts fetch and set up: for all spots, or spot by spot.</summary>
[Authored]
public sealed class OutingDownloadScriptableObject
{
    public List<OutingDownloadScriptableSpotData> spotList = [];

    public void AddSpot(OutingDownloadScriptableSpotData spot) => spotList.Add(spot);

    public void Clear() => spotList = [];
}

[Authored]
public sealed class OutingDownloadScriptableSpotData
{
    public OutingSpotType spotType;
    public List<OutingDownloadTypeListScriptableData> downloadTypeDataList = [];

    public void AddDownloadTypeData(OutingDownloadTypeListScriptableData list) => downloadTypeDataList.Add(list);

    public void Clear() => downloadTypeDataList = [];
}

[Authored]
public sealed class OutingDownloadTypeListScriptableData
{
    public OutingDownloadType type;
    public List<OutingDownloadScriptableData> dataList = [];

    public void AddDownLoadData(OutingDownloadScriptableData file) => dataList.Add(file);

    public void Clear() => dataList = [];
}

[Authored]
public sealed class OutingDownloadScriptableData
{
    public string parentPath = ""; // below the backdrop of the results
    public string resourcePath = "";
    public string objectName = "";
}
