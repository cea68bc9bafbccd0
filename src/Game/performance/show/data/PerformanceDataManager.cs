namespace K7.Game;

/// <summary>A show with its cast, together with those who fetch it and set it up.</summary>
public sealed class PerformanceDataManager
{
    /// <summary>For fetching only.</summary>
    public PerformanceDataManager(int theaterId, int[]? cardIds, string tagName)
        : this(new PerformanceData(theaterId, cardIds, tagName), tagName)
    {
    }

    /// <param name="parent">What the directors hang on.</param>
    public PerformanceDataManager(int theaterId, int[]? cardIds, SceneObject parent, string tagName)
        : this(theaterId, cardIds, tagName) => Load = new(Data, parent, tagName);

    /// <summary>For a preview, with characters in place of cards.</summary>
    public PerformanceDataManager(int theaterId, PerformanceTestMain.Charactor[]? charactors, SceneObject parent, string tagName)
        : this(new PerformanceData(theaterId, charactors, tagName), tagName) => Load = new(Data, parent, tagName);

    private PerformanceDataManager(PerformanceData data, string tagName) => (Data, Download) = (data, new(data, tagName));

    public PerformanceData Data { get; }

    public PerformanceDownloadManager Download { get; }

    public PerformanceLoadManager? Load { get; }
}
