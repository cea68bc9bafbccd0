namespace K7.Game;

/// <summary>The cue behind an id, for timelines.</summary>
public sealed class TimelinePlayData : PlayData;
