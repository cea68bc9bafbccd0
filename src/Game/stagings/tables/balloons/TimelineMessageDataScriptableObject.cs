namespace K7.Game;

/// <summary>The table of lines for timelines.</summary>
public class TimelineMessageDataScriptableObject : RecordList<TimelineMessageDataScriptableData>;
