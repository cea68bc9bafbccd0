namespace K7.Game;

/// <summary>For timelines: what a label says.</summary>
public sealed class TimelineShowLabelData : ShowLabelRecord;
