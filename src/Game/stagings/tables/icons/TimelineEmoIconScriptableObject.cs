namespace K7.Game;

/// <summary>The table of icon templates for timelines.</summary>
public class TimelineEmoIconScriptableObject : RecordList<TimelineEmoIconScriptableData>;
