namespace K7.Game;

/// <summary>The table of balloon templates for timelines.</summary>
public class TimelineMessageInfoScriptableObject : RecordList<TimelineMessageInfoScriptableData>;
