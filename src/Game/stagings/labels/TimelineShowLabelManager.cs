namespace K7.Game;

/// <summary>The labels of timelines.</summary>
public sealed class TimelineShowLabelManager() : ShowLabelManager(TimelineManager.TagName);
