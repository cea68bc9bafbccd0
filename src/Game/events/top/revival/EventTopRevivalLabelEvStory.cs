namespace K7.Game;

/// <summary>How far it is to the next episode of a revival.</summary>
public sealed class EventTopRevivalLabelEvStory : EventTopLabelEvStory;
