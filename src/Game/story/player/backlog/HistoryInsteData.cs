namespace K7.Game;

/// <summary>The photo feed in a snapshot.</summary>
public sealed record HistoryInsteData(OrderedDictionary<string, InsteItemInfo> _historyInsteDataList,
    string? _historyInsteNameCenterOn, string? _historyInstePosition);
