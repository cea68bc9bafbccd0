namespace K7.Game;

/// <summary>For timelines: the template of a label, with its sizes.</summary>
public sealed class TimelineShowLabelInfoLabel : ShowLabelInfoRecord;
