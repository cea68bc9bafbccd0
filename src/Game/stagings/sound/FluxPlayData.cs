namespace K7.Game;

/// <summary>The cue behind an id, for sequences.</summary>
public sealed class FluxPlayData : PlayData;
