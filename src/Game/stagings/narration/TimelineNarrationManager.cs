namespace K7.Game;

/// <summary>The narrator of timelines.</summary>
public sealed class TimelineNarrationManager : NarrationManager;
