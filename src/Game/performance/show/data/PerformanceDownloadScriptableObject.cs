namespace K7.Game;

/// <summary>A show's table: all files that it needs, the music of its cast screen, and which part takes which figure.</summary>
[Authored]
public sealed class PerformanceDownloadScriptableObject
{
    public PerformanceDownloadTypeListScriptableData[] placeList = [];

    /// <summary>Only the first one is heard.</summary>
    public PerformanceUnitSelBGMData[] bgmList = [];

    /// <summary>For each figure the part that it plays; empty when they are in the same order.</summary>
    public PerformanceUnitSelCharactorIdxData[] idxList = [];
}

[Authored]
public sealed class PerformanceDownloadTypeListScriptableData
{
    public kPerformanceDownloadType type;
    public PerformanceDownloadScriptableData[] dataList = [];
}

[Authored]
public class PerformanceDownloadScriptableData
{
    /// <summary>What it hangs on, if not on the object of its kind.</summary>
    public string parentPath = "";

    public string resourcePath = "";

    /// <summary>What it is called on the stage, if not as its template.</summary>
    public string objectName = "";
}

[Authored]
public sealed class PerformanceUnitSelBGMData
{
    public string cueSheetName = "";

    /// <summary>Without an ending.</summary>
    public string downloadPath = "";

    public bool streaming;
}

[Authored]
public sealed class PerformanceUnitSelCharactorIdxData
{
    /// <summary>A slot of the cast screen, from 1.</summary>
    public int order;
}
