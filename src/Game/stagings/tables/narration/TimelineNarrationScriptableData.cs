namespace K7.Game;

/// <summary>For timelines: a text of the narrator.</summary>
public sealed class TimelineNarrationScriptableData : NarrationRecord;
