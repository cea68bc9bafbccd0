namespace K7.Game;

/// <summary>The table of the narrator's texts for timelines.</summary>
public class TimelineNarrationScriptableObject : RecordList<TimelineNarrationScriptableData>;
