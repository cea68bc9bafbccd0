namespace K7.Game;

/// <summary>Music in a snapshot, and how many seconds of it had been played.</summary>
public sealed record HistorySoundData(bool _historyIsPlaying, string _historySoundType, string _historyCueSheetName,
    string _historyCueName, string _historyLabel, string? _historyWaitType, float _historyVolume, bool _historyLoopFlg,
    float _historyFadeInTime, float _historyFadeOutTime, float _historyPlaybackPosition);
