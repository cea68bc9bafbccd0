namespace K7.Game;

/// <summary>The table of label texts for timelines.</summary>
public class TimelineShowLabelDataScriptableObject : RecordList<TimelineShowLabelData>;
