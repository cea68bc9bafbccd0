namespace K7.Game;

/// <summary>The table of music and effects for timelines.</summary>
public class TimelineSoundScriptableObject : RecordList<TimelineSoundScriptableData>;
