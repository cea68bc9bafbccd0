namespace K7.Game;

/// <summary>The table of song words for timelines.</summary>
public class TimelineSongWordsScriptableObject : RecordList<TimelineSongWordsScriptableData>;
