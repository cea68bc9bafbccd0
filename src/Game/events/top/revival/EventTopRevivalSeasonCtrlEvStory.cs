namespace K7.Game;

/// <summary>The way to the story of a season's revival.</summary>
public sealed class EventTopRevivalSeasonCtrlEvStory : EventTopSeasonCtrlEvStory;
