namespace K7.Game;

/// <summary>The table of label templates for timelines.</summary>
public class TimelineShowLabelInfoScriptableObject : LabelList<TimelineShowLabelInfoLabel>;
