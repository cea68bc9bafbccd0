namespace K7.Game;

/// <summary>For timelines: a spoken cue, whose sheet's path has {0} for the id of whoever speaks.</summary>
public sealed class TimelineVoiceScriptableData : VoiceRecord;
