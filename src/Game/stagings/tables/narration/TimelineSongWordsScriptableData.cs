namespace K7.Game;

/// <summary>For timelines: words of a song.</summary>
public sealed class TimelineSongWordsScriptableData : SongWordsRecord;
