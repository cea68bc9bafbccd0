namespace K7.Game;

/// <summary>The table of voices for timelines.</summary>
public class TimelineVoiceScriptableObject : RecordList<TimelineVoiceScriptableData>;
