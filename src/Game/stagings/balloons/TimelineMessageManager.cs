namespace K7.Game;

/// <summary>The speech balloons of timelines.</summary>
public sealed class TimelineMessageManager() : MessageManager(TimelineManager.TagName);
