namespace K7.Game;

/// <summary>For timelines: the template of a kind of icon.</summary>
public sealed class TimelineEmoIconScriptableData : EmoIconRecord;
