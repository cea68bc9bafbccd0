namespace K7.Game;

/// <summary>How many keepsakes it is to the next episode of a season's revival.</summary>
public sealed class EventTopRevivalSeasonLabelEvStory : EventTopSeasonLabelEvStory;
